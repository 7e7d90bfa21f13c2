import { Linking } from 'react-native';
import { appAddresses } from './appAddresses';

/** Opens the app that a payment page asks for, or the page that it names for phones without it. */
export async function openApp(address: string): Promise<void> {
  for (const one of appAddresses(address)) {
    const isOpen = await Linking.openURL(one).then(
      () => true,
      () => false,
    );
    if (isOpen) return;
  }
}
