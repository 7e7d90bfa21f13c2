import { routes } from '../http';

/** Results without the texts around them, for lists and bundles. */
export const liteReports = routes();
