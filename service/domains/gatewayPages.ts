import { routes } from '../http';

/** Pages of payment providers; they are opened without a token. */
export const gatewayPages = routes();
