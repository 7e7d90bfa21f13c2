import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  actionClearData,
  actionGetAllNeed,
  actionHomeLoaded,
  actionUpdateCountData,
  type CountData,
  type HomeShape,
} from '../store/sharedActions';
import { emptyProfile } from './emptyProfile';
import type { CorporateCard, UserProfile, WalletInfo } from './records';

/** How messages reach this phone; what they told is loaded where it shows. */
interface NotificationsState {
  /** The action of a tapped notification that waits until the home page can run it. */
  delay_action: unknown;
  /** The push token of this device. */
  device_token: string;
}

interface UserProfileState {
  userprofile: UserProfile;
  loading: boolean;
  /** Of the profile. */
  hasFailed: boolean;
  /** The service has told it since the client started, and so accepts the session. */
  isConfirmed: boolean;
  walletInfo: WalletInfo;
  corporate: CorporateCard;
  countData: Required<CountData>;
  notifications: NotificationsState;
  /** How the home page was when it was last complete; bookings themselves aren't kept. Absent before the first time. */
  lastHome?: HomeShape;
}

const initialState: UserProfileState = {
  userprofile: emptyProfile,
  loading: false,
  hasFailed: false,
  isConfirmed: false,
  walletInfo: {},
  corporate: {},
  countData: { pending_notifications: 0, vouchers: 0, cart_items: 0 },
  notifications: { delay_action: null, device_token: '' },
};

const userProfileSlice = createSlice({
  name: 'userprofile',
  initialState,
  reducers: {
    actionGetUserProfile: (state) => {
      state.loading = true;
    },
    actionUpdateUserProfile: (state, { payload }: PayloadAction<UserProfile>) => {
      state.userprofile = payload;
      state.isConfirmed = true;
      state.loading = false;
      state.hasFailed = false;
    },
    actionUpdateUserProfileAvatar: (state, { payload }: PayloadAction<UserProfile['avatar']>) => {
      state.userprofile.avatar = payload;
      state.loading = false;
    },
    actionGetUserProfileFailed: (state) => {
      state.loading = false;
      state.hasFailed = true;
    },
    actionUpdateWalletInfo: (state, { payload }: PayloadAction<WalletInfo>) => {
      state.walletInfo = payload;
    },
    actionUpdateCorporateCard: (state, { payload }: PayloadAction<CorporateCard>) => {
      state.corporate = payload;
    },
    actionUpdateNotifications: (state, { payload }: PayloadAction<Partial<NotificationsState>>) => {
      Object.assign(state.notifications, payload);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(actionUpdateCountData, (state, { payload }) => {
        Object.assign(state.countData, payload);
      })
      .addCase(actionHomeLoaded, (state, { payload }) => {
        state.lastHome = payload;
      })
      .addCase(actionGetAllNeed, (state) => {
        state.loading = false;
      })
      .addCase(actionClearData, () => initialState),
});

/** Requests that start a worker and change nothing here. */
export const updateUserProfileRequest = createAction<{
  params: Record<string, unknown>;
  callback?: (isSaved?: boolean, error?: unknown) => void;
}>('userprofile/updateUserProfileRequest');
export const actionGetWalletInfo = createAction('userprofile/actionGetWalletInfo');
export const actionGetCountData = createAction('userprofile/actionGetCountData');
export const actionRefreshAccountTab = createAction<{ callback?: () => void } | undefined>(
  'userprofile/actionRefreshAccountTab',
);

export const {
  actionGetUserProfile,
  actionUpdateUserProfile,
  actionUpdateUserProfileAvatar,
  actionGetUserProfileFailed,
  actionUpdateWalletInfo,
  actionUpdateCorporateCard,
  actionUpdateNotifications,
} = userProfileSlice.actions;
export { actionClearData, actionGetAllNeed, actionUpdateCountData };
export default userProfileSlice.reducer;
