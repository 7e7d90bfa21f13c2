import { externalAddress } from './externalAddress';

/** What runs code or reads files, and this client itself: no page may press its buttons. */
const KEPT = /^(javascript|vbscript|data|blob|about|file|filesystem|content|intent|android-app|tessaron):/i;

const INTENT = /^intent:\/\/([^#]*)#Intent;(.*)$/i;

/**
 * Where a payment page sends the customer to another app, a bank's for example: the addresses that can be tried, in this
 * order. Android's pages write them as an "intent", which may name a page for phones without that app.
 */
export function appAddresses(address: string): string[] {
  const [, path, extras = ''] = INTENT.exec(address) ?? [];
  const extra = (name: string) =>
    extras
      .split(';')
      .find((part) => part.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = extra('scheme');
  const app = path === undefined ? address : scheme && `${scheme}://${path}`;
  const isAllowed = app && /^[a-z][a-z\d+.-]*:/i.test(app) && !KEPT.test(app);
  const page = extra('S.browser_fallback_url');
  const web = page && /^https?%3a|^https?:/i.test(page) ? externalAddress(decoded(page)) : undefined;
  return [isAllowed ? app : undefined, web].filter((found) => found !== undefined);
}

function decoded(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}
