import { startClient } from '../../../testing/startClient';
import { until } from '../../../testing/until';
import { currentLanguage, t } from '../../foundation/texts/i18n';
import { reloadProfile } from '../account/profile';
import { actionUpdateNotifications } from '../account/userProfileSlice';
import { chooseLanguage } from './chooseLanguage';

it('a new language holds for the texts, the store and the service, which is told in it', async () => {
  const { store, signIn, service, lastRequest } = await startClient();
  signIn('plain');
  await chooseLanguage('zh-CN');
  expect(service.world.requests).toEqual([]);

  store.dispatch(actionUpdateNotifications({ device_token: 'phone-1' }));
  await chooseLanguage('vi');
  expect([currentLanguage(), store.getState().app.language, t('logout')]).toEqual(['vi', 'vi', 'Đăng xuất']);
  await until(() => service.world.requests.length > 0);
  expect(lastRequest()).toMatchObject({
    method: 'PUT',
    path: '/api/v1/devices/information/',
    headers: { 'accept-language': 'vi', 'fcm-device-id': 'phone-1' },
    body: {},
  });
});

it('what the service has told is asked for in it', async () => {
  const { signIn, service } = await startClient();
  signIn('plain');
  await chooseLanguage('en');
  await reloadProfile();
  await chooseLanguage('vi');
  const languages = () =>
    service.world.requests
      .filter(({ path }) => path === '/api/v1/user-profile/')
      .map(({ headers }) => headers['accept-language']);
  await until(() => languages().length > 1);
  expect(languages()).toEqual(['en', 'vi']);
});

it('of two choices in a row the last one holds', async () => {
  const { store } = await startClient();
  await Promise.all([chooseLanguage('vi'), chooseLanguage('en')]);
  expect([currentLanguage(), store.getState().app.language]).toEqual(['en', 'en']);
});
