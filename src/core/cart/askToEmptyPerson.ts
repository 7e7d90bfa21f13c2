import { showConfirm } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { errorCode, errorText } from '../request/Request';

/** Some lines leave a cart only together with all that the same person gets. */
export const EMPTIES_PERSON = '1203';

/** Asks whether all of a person's lines shall go, if that is why the service refuses; tells whether it is. */
export function askToEmptyPerson(error: unknown, empty: () => void): boolean {
  if (errorCode(error) !== EMPTIES_PERSON) return false;
  const yes = t('yes');
  showConfirm('', errorText(error), yes, t('no'), (label) => {
    if (label === yes) empty();
  });
  return true;
}
