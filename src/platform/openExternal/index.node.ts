import { externalAddress } from './externalAddress';

/** Tests look here for what would have opened. */
export const opened: string[] = [];

export async function openExternal(address: string | null | undefined): Promise<boolean> {
  const allowed = externalAddress(address);
  if (allowed) opened.push(allowed);
  return Boolean(allowed);
}
