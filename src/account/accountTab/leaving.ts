import { switchServer } from '../../core/session/appSlice';
import { endSession } from '../../core/session/endSession';
import { dispatch, getState } from '../../core/store/storeAccess';
import { ServerFlag } from '../../foundation/constants/environment';
import { showConfirm } from '../../foundation/popup';
import { t } from '../../foundation/texts/i18n';
import type { TextKey } from '../../foundation/texts/keys';

function confirm(title: TextKey, question: TextKey, onYes: () => void): void {
  const yes = t('yes');
  showConfirm(t(title), t(question), yes, t('no'), (pressed) => {
    if (pressed === yes) onYes();
  });
}

export const askToSignOut = (): void => confirm('logout', 'are_you_sure_logout', () => endSession('signedOut'));

/** An account of one server is unknown to the other, so the user signs in anew. */
export const askToSwitchServer = (): void =>
  confirm('change_server', 'are_you_sure_change_server', () => {
    const { NIGHTLY, PRODUCTION } = ServerFlag;
    endSession('signedOut');
    dispatch(switchServer(getState().app.serverFlag === NIGHTLY ? PRODUCTION : NIGHTLY));
  });
