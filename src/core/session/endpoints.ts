import { device } from '../../platform/device';
import { path } from '../request/path';
import service from '../request/serviceClient';
import type { Page, QueryRecord } from '../request/types';
import type {
  ActivityRecord,
  CodeRequest,
  CodeSent,
  CodeVerification,
  CurrencyConfig,
  EventRecord,
  MobileConfig,
  OpeningOffers,
  SignedInDevice,
  SignInTokens,
  TokenPurpose,
} from './records';

// Signing in

export const signUp = (data: CodeRequest) =>
  service.call<CodeSent>({ url: '/api/v1/mobile-auth/signup/', method: 'POST', data });

export const resendOTP = (data: CodeRequest) =>
  service.call<CodeSent>({ url: '/api/v1/mobile-auth/signup/resend-otp/', method: 'POST', data });

/** Android sends no header that has letters beyond ASCII, and many phones bear a Vietnamese name. */
const headerText = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/đ/g, 'd')
    .replace(/Đ/g, 'D')
    .replace(/[^\x20-\x7e]/g, '')
    .trim();

/** The list of signed-in devices later knows this one by the id sent here. */
export const verifyOTP = async (data: CodeVerification) => {
  const uniqueId = await device.uniqueId();
  const givenName = device.os === 'ios' ? '' : headerText(device.name);
  return service.call<SignInTokens>({
    url: '/api/v1/mobile-auth/signup/otp-verify/',
    method: 'POST',
    data,
    header: {
      'Device-ID': `${uniqueId}${device.systemVersion}`,
      'device-name': givenName || headerText(device.model) || uniqueId,
    },
  });
};

/** What a token from a link was made for. */
export const tokenVerify = (token: string) =>
  service.call<TokenPurpose>({ url: '/api/v1/gene-auth/token-verify/', method: 'POST', data: { token } });

/** Lets staff into another account, by its phone number or e-mail address. */
export const goGodMode = (key: string) => service.call<SignInTokens>({ url: path`/api/v1/god-hand/?key=${key}` });

// Devices

const registration = (registration_id: string) => ({
  registration_id,
  type: device.os === 'ios' ? 'ios' : 'android',
});

/** Tells the service where to send push messages. */
export const registerDevice = (pushToken: string) =>
  service.call({ url: '/api/v1/devices/', method: 'POST', data: registration(pushToken) });

export const deleteDevice = (pushToken: string) =>
  service.call({
    url: '/api/v1/devices/delete/',
    method: 'DELETE',
    data: registration(pushToken),
    require_fcm_token: true,
  });

/** After a change of mode or language; the language itself is read from the headers. */
export const updateMetadataInFE = (data: { is_enable_affiliate_mode?: boolean } = {}) =>
  service.call({ url: '/api/v1/devices/information/', method: 'PUT', data, require_fcm_token: true });

export const securityTrack = (params: QueryRecord) =>
  service.call<Page<SignedInDevice>>({ url: '/api/v1/security-track/', params });

export const logoutAllDevice = (data: { is_confirm: boolean }) =>
  service.call({ url: '/api/v1/security-track/logout-all-device/', method: 'POST', data });

// Configuration and logs

export const getConfigData = () => service.call<MobileConfig>({ url: '/api/v1/mobile-config/', require_token: true });

/** What may be known before a sign-in. */
export const getPublicSettings = () =>
  service.call<Pick<MobileConfig, 'features_access'>>({ url: '/api/v1/mobile-config/public-settings/' });

export const getCurrencyConfigs = (params?: QueryRecord) =>
  service.call<Page<CurrencyConfig>>({ url: '/api/v1/currency-configs/', params });

export const eventLog = (data: EventRecord) =>
  service.call<OpeningOffers>({ url: '/api/v1/event-log/', method: 'POST', data, require_token: true });

export const activityLog = (data: ActivityRecord) =>
  service.call({ url: '/api/v1/activity-log/', method: 'POST', data });
