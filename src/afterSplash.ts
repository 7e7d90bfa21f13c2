/** What the client loads while the splash shows, as one script. */
export { startPushService } from './core/push/startPushService';
export { rootSaga } from './core/store/rootSaga';
export { default as Client } from './navigation/Client';
export { loadFirstScreen } from './navigation/firstScreen';
