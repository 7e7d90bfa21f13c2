import { Linking } from 'react-native';
import { externalAddress } from './externalAddress';

/** The one way out of the client. Tells whether the system took the address; never fails. */
export async function openExternal(address: string | null | undefined): Promise<boolean> {
  const allowed = externalAddress(address);
  if (!allowed) return false;
  return Linking.openURL(allowed).then(
    () => true,
    () => false,
  );
}
