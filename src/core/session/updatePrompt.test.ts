import { startClient } from '../../../testing/startClient';
import {
  type AlertContent,
  closeOpenQuestion,
  dismissPopup,
  registerPopupHost,
  showAlert,
} from '../../foundation/popup';
import { device } from '../../platform/device';
import { opened } from '../../platform/openExternal/index.node';
import { trackLog, versionCheckUpdate } from './updatePrompt';

let shown: AlertContent[];

beforeEach(() => {
  shown = [];
  opened.length = 0;
  registerPopupHost({ show: (content) => shown.push(content as AlertContent), dismiss: () => undefined });
});

async function check(rule: { status?: number; body?: unknown }, times = 1): Promise<AlertContent[]> {
  const client = await startClient();
  client.signIn('plain');
  client.service.world.rules.push({ path: '/api/v1/mobile-config/', status: 200, ...rule });
  for (let run = 0; run < times; run += 1) await versionCheckUpdate();
  return shown;
}

const level = (request_update: number) => ({ body: { latest_version: { request_update } } });

it('nobody is asked without need, without an answer or without a user', async () => {
  for (const rule of [level(0), { body: {} }, { body: null }, { status: 500 }]) expect(await check(rule)).toEqual([]);
  await startClient();
  await versionCheckUpdate();
  expect(shown).toEqual([]);
});

it('an offered update is asked about once, a required one at every check', async () => {
  const [question, ...more] = await check(level(1), 3);
  expect(more).toEqual([]);
  expect(question?.labels).toEqual(['Yes', 'No']);
  question?.onPress?.('No');
  expect(opened).toEqual([]);
  question?.onPress?.('Yes');
  expect(opened).toEqual(['https://example.com/android']);

  shown = [];
  const alerts = await check(level(2), 3);
  expect(alerts.map(({ labels, dismissOnBackdrop }) => [labels, dismissOnBackdrop])).toEqual(
    Array(3).fill([['OK'], false]),
  );
  Object.assign(device, { os: 'ios' });
  alerts[0]?.onPress?.('OK');
  Object.assign(device, { os: 'android' });
  expect(opened).toEqual(['https://example.com/android', 'https://example.com/ios']);
});

it('a required update comes back after any other popup, until it is answered', async () => {
  const alerts = await check(level(2));
  showAlert('', 'Saved');
  dismissPopup();
  expect(alerts.map(({ title }) => title)).toEqual(['Update', 'Tessaron', 'Update']);
  closeOpenQuestion();
  dismissPopup();
  showAlert('', 'Saved');
  dismissPopup();
  expect(alerts).toHaveLength(4);
});

it('the activity log names device and release; what the caller adds wins', async () => {
  const client = await startClient();
  client.signIn('plain');
  await trackLog({ activity_info: { report_version: '1.2' } });
  expect(client.lastRequest()?.body).toEqual({
    activity: 1,
    datetime: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
    metadata: { device: { imei: 'test-device', name: 'android2.10.9 - 1 - 2.10.9 - 01' } },
    activity_info: { report_version: '1.2' },
  });
  await trackLog({ activity: 5 });
  expect(client.lastRequest()?.body).toMatchObject({ activity: 5 });
  client.service.world.rules.push({ path: '/api/v1/activity-log/', status: 500 });
  await expect(trackLog()).resolves.toBeUndefined();
});
