import { openExternal } from '../platform/openExternal';
import { showAlert } from './popup';
import { t } from './texts/i18n';

/** Hands the number to the phone's dialler, and says so where there is none. */
export async function callPhone(number: string): Promise<void> {
  // Older iPhones refuse blanks
  if (!(await openExternal(`tel:${number.replace(/\s/g, '')}`))) showAlert('', t('cannot_call'));
}
