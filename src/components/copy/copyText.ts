import { setStringAsync } from 'expo-clipboard';
import { showAlert } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';

/** Puts a text on the clipboard and says whether that worked. */
export async function copyText(text: string): Promise<void> {
  const isCopied = await setStringAsync(text).catch(() => false);
  showAlert('', t(isCopied ? 'copied' : 'have_error'));
}
