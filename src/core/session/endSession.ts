import { dismissPopup } from '../../foundation/popup';
import { explainEnd } from '../../foundation/unsavedInput';
import { forgetSharedFiles } from '../../platform/sharing/sharedFiles';
import { setOnDeepLink } from '../push/deepLinkAlerts';
import { removeAllDelivered } from '../push/transport';
import { whenRefused } from '../request/serviceClient';
import { actionClearData, actionOpenAccount, actionStartAfresh } from '../store/sharedActions';
import { dispatch, getState } from '../store/storeAccess';
import { deleteDevice } from './endpoints';
import { actionUpdateDeeplink } from './insistSlice';
import type { SignInTokens } from './records';

interface End {
  /** The service still knows the session, and sends no more messages to this phone. */
  tellsService?: boolean;
  /** Nobody has asked for it: the sign-in page says why it is there. */
  isExplained?: boolean;
  /** What a link wants is done after the next sign-in. */
  keepsLink?: boolean;
}

const ends = {
  signedOut: { tellsService: true },
  signedOutEverywhere: {},
  /** The service accepts it no longer. */
  refused: { isExplained: true, keepsLink: true },
  /** What the client holds could not be drawn, again and again. */
  broken: { isExplained: true },
  /** Staff open another account. */
  replaced: {},
} satisfies Record<string, End>;

/**
 * The one way in which a session ends on this phone, with or without a connection: with the user go data, messages in
 * the tray and files that were shared. The phone's own push token goes with the first tab.
 */
export function endSession(why: keyof typeof ends, next?: SignInTokens): void {
  const { tellsService, isExplained, keepsLink }: End = ends[why];
  const { insist, userprofile } = getState();
  // First: the request takes the tokens of the leaving user along
  if (tellsService) deleteDevice(userprofile.notifications.device_token).catch(() => undefined);
  if (isExplained) explainEnd();
  dispatch(next ? actionOpenAccount(next) : why === 'broken' ? actionStartAfresh() : actionClearData());
  if (keepsLink) dispatch(actionUpdateDeeplink(insist.deeplinks));
  else setOnDeepLink(false);
  dismissPopup();
  removeAllDelivered();
  forgetSharedFiles();
}

whenRefused(() => {
  // On the sign-in page nobody has one
  if (getState().auth.login.access_token) endSession('refused');
});
