import { buildKeys } from '../../foundation/config';
import { operator } from '../../foundation/operator';

/**
 * Where payment gateways send the customer back to: the service's own web sites. In a browser the first may be the page's
 * own server.
 */
export function returnOrigins(): string[] {
  const page = (globalThis as { location?: { origin?: string } }).location?.origin;
  const sites = [buildKeys.WEB_BASE, operator.website];
  return sites.flatMap((site) => (site.startsWith('/') ? (page ?? []) : site || []));
}
