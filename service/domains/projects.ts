import { routes } from '../http';

/** Projects that the wallet’s owners contribute to. */
export const projects = routes();
