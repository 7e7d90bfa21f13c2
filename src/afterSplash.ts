/** What the client loads while the splash shows, as one script. */
export { startPushService } from './core/push/startPushService';
export { rootSaga } from './core/store/rootSaga';
export { default as RootStack } from './navigation/RootStack';
