import { routes } from '../http';

/** Countries, provinces and all that lies below them. */
export const addresses = routes();
