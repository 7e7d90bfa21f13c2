import { externalAddress } from './externalAddress';

/** The one way out of the client. Tells whether the browser took the address; never fails. */
export async function openExternal(address: string | null | undefined): Promise<boolean> {
  const allowed = externalAddress(address);
  if (!allowed) return false;
  // Other applications open without leaving the page, and a new tab for them would stay empty
  if (/^http/i.test(allowed)) window.open(allowed, '_blank', 'noopener');
  else window.location.assign(allowed);
  return true;
}
