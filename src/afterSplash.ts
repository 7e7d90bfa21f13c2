/** What the client loads while the splash shows, as one script. */
export { startPushService } from './core/push/startPushService';
export { rootSaga } from './core/store/rootSaga';
export { loadFirstScreen } from './navigation/firstScreen';
export { default as RootStack } from './navigation/RootStack';
