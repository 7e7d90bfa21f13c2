import { createStore } from './createStore';

/** The one store of the process. */
export const { store, persistor, onLeave } = createStore();
