import { externalAddress } from './externalAddress';

/** The one way out of the client. Tells whether the browser took the address; never fails. */
export async function openExternal(address: string | null | undefined): Promise<boolean> {
  const allowed = externalAddress(address);
  if (!allowed) return false;
  // Other applications open without leaving the page, and a new tab for them would stay empty
  if (!/^http/i.test(allowed)) {
    window.location.assign(allowed);
    return true;
  }
  // With "noopener" nobody would learn that the browser has refused, as it does some time after a press
  const tab = window.open('', '_blank');
  if (!tab) return false;
  tab.opener = null;
  tab.location.href = allowed;
  return true;
}
