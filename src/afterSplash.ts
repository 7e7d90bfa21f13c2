/** What the client loads while the splash shows, as one script. */
export { rootSaga } from './core/store/rootSaga';
export { default as RootStack } from './navigation/RootStack';
