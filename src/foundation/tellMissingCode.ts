import { renewPage } from '../platform/renewPage';
import { showAlert } from './popup';
import { t } from './texts/i18n';

/** After a press whose code or texts could not be fetched. */
export async function tellMissingCode(): Promise<void> {
  if (!(await renewPage())) showAlert('', t('no_internet'));
}
