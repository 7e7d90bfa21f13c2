import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SignInTokens } from './records';

interface AuthState {
  /** The user is signed in exactly while access_token is not empty. */
  login: { access_token: string; session_token: string };
}

const initialState: AuthState = { login: { access_token: '', session_token: '' } };

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    saveAccessToken: (state, { payload }: PayloadAction<SignInTokens>) => {
      state.login = { access_token: payload.key ?? '', session_token: payload.session_token ?? '' };
    },
  },
});

export const { saveAccessToken } = authSlice.actions;
export default authSlice.reducer;
