import { showAlert, showConfirm } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import { errorCode, errorText } from '../request/Request';
import type { RequestError } from '../request/types';

/** Some lines leave a cart only together with all that the same person gets. */
const EMPTIES_PERSON = '1203';

/** A change got no answer, and nobody can look what has become of it: it is never told as failed. */
export const unseen = (error: unknown): RequestError => ({
  ...(error as RequestError),
  message: t('may_have_been_sent'),
});

/** Says why the cart has not changed. Where only all of a person's lines can go, `empty` does that, once it is wanted. */
export function tellRefusal(error: unknown, empty?: () => void): void {
  // Signed out meanwhile
  if (error === undefined) return;
  if (!empty || errorCode(error) !== EMPTIES_PERSON) {
    showAlert('', errorText(error));
    return;
  }
  const yes = t('yes');
  showConfirm('', errorText(error), yes, t('no'), (label) => {
    if (label === yes) empty();
  });
}
