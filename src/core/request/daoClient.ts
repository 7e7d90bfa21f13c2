import { buildKeys } from '../../foundation/config';
import { getState } from '../store/storeAccess';
import { standardHeaders, watchUser } from './headers';
import { Request } from './Request';

export const BASE_URL = buildKeys.DAO_URL || buildKeys.DEFAULT_DAO_URL;

/** The client of the server for projects and money accounts: it reports nothing and signs nobody out. */
const dao = new Request({
  baseUrl: () => BASE_URL,
  watchUser,
  headersFor: ({ header }) => {
    const { access_token } = getState().auth.login;
    return {
      ...standardHeaders(),
      ...header,
      ...(access_token && { Authorization: `UserPortalToken ${access_token}` }),
    };
  },
});

export default dao;
