import { checkRequests, record, startListening } from '../../../testing/requests';
import { device } from '../../platform/device';
import { getUserInfor } from '../account/endpoints';
import { getAdvocateService } from '../advocate/endpoints';
import * as session from './endpoints';

checkRequests(session, {
  signUp: [[record], 'POST /api/v1/mobile-auth/signup/', record],
  resendOTP: [[record], 'POST /api/v1/mobile-auth/signup/resend-otp/', record],
  verifyOTP: [[record], 'POST /api/v1/mobile-auth/signup/otp-verify/', record],
  tokenVerify: [['abc'], 'POST /api/v1/gene-auth/token-verify/', { token: 'abc' }],
  goGodMode: [['an@example.com'], 'GET /api/v1/god-hand/?key=an@example.com'],
  registerDevice: [['push'], 'POST /api/v1/devices/', { registration_id: 'push', type: 'android' }],
  deleteDevice: [['push'], 'DELETE /api/v1/devices/delete/', { registration_id: 'push', type: 'android' }],
  updateMetadataInFE: [[], 'PUT /api/v1/devices/information/', {}],
  securityTrack: [[{ action: 1 }], 'GET /api/v1/security-track/?action=1'],
  logoutAllDevice: [[{ is_confirm: true }], 'POST /api/v1/security-track/logout-all-device/', { is_confirm: true }],
  getConfigData: [[], 'GET /api/v1/mobile-config/'],
  getPublicSettings: [[], 'GET /api/v1/mobile-config/public-settings/'],
  getCurrencyConfigs: [[], 'GET /api/v1/currency-configs/'],
  eventLog: [[record], 'POST /api/v1/event-log/', record],
  activityLog: [[record], 'POST /api/v1/activity-log/', record],
});

it.each([
  ['getUserInfor', () => getUserInfor()],
  ['getConfigData', () => session.getConfigData()],
  ['eventLog', () => session.eventLog({ event_name: 'OPEN_APP', create_time: '' })],
  ['deleteDevice', () => session.deleteDevice('push')],
  ['updateMetadataInFE', () => session.updateMetadataInFE()],
  ['getAdvocateService', () => getAdvocateService()],
])('%s is not sent by a new phone', async (_, call) => {
  const { sent } = await startListening();
  expect(await call()).toBeUndefined();
  expect(sent).toEqual([]);
});

it.each([
  ['a phone with a Vietnamese name', { name: 'Điện thoại của Lan' }, 'Dien thoai cua Lan'],
  ['a phone with a Chinese name', { name: '小兰的手机' }, 'Test phone'],
  ['an iPhone', { os: 'ios' as const, model: 'iPhone 15' }, 'iPhone 15'],
  ['an iPhone of unknown model', { os: 'ios' as const, model: '' }, 'test-device'],
])('a sign-in names %s', async (_, facts, name) => {
  const usual = { ...device };
  Object.assign(device, facts);
  const { sent } = await startListening();
  await session.verifyOTP({ otp_key: '+84901234567', otp: '123456' });
  Object.assign(device, usual);
  expect(sent[0]?.headers).toMatchObject({ 'Device-ID': 'test-device14', 'device-name': name });
});
