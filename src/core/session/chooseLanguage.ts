import { showAlert } from '../../foundation/popup';
import { dispatch } from '../../foundation/storeAccess';
import { changeLanguage, type LanguageCode, loadLanguage, t } from '../../foundation/texts/i18n';
import { changeLanguageAction } from './appSlice';
import { updateMetadataInFE } from './endpoints';

let wanted: LanguageCode | undefined;

/** Shows the client in another language, keeps the choice and tells the service, which then writes in it too. */
export async function chooseLanguage(code: LanguageCode): Promise<void> {
  wanted = code;
  try {
    await loadLanguage(code);
  } catch {
    showAlert('', t('no_internet'));
    return;
  }
  // The last choice counts, however long the texts of a former one took to load
  if (wanted !== code) return;
  await changeLanguage(code);
  dispatch(changeLanguageAction(code));
  // The service reads the language from the headers, so this follows the store
  updateMetadataInFE().catch(() => undefined);
}
