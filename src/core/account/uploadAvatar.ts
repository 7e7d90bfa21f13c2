import type { Id } from '../../foundation/id';
import { watchUser } from '../request/headers';
import { path } from '../request/path';
import { Request } from '../request/Request';
import { serviceAddress } from '../request/serviceClient';
import { getState } from '../store/storeAccess';
import type { Avatar } from './records';

/** The service takes pictures with the access token alone, and with no more headers than these. */
const pictures = new Request({
  baseUrl: serviceAddress,
  watchUser,
  timeout: 120_000,
  headersFor: () => {
    const { auth, app } = getState();
    return { Authorization: `Token ${auth.login.access_token}`, 'Accept-Language': app.language };
  },
});

/** The new avatar is the first entry of the reply. */
export function uploadAvatar(userId: Id | null, photo: Blob) {
  const data = new FormData();
  data.append('origin', photo);
  return pictures.call<Avatar[]>({ url: path`/api/v1/user-profile/${userId}/upload-avatar/`, method: 'POST', data });
}
