import type { SignedInDevice } from '../../src/core/session/records';
import { inDays } from '../days';
import { type Worded, words } from '../words';

/** From where everybody here signs in. */
export const SAIGON = words('Ho Chi Minh City, Vietnam', 'TP. Hồ Chí Minh, Việt Nam', '越南胡志明市');

const models = [
  {
    device_type: 'Mobile',
    device_name: 'Samsung Galaxy S24',
    geo_ip: SAIGON,
  },
  {
    device_type: 'Desktop',
    device_name: 'Chrome, Windows 11',
    geo_ip: words('Da Nang, Vietnam', 'Đà Nẵng, Việt Nam', '越南岘港'),
  },
  { device_type: 'Mobile', device_name: 'iPhone của Bảo', geo_ip: '' },
];

/** Where an account had been signed in before; the newest comes first. */
export const seedDevices = (count = 1): Worded<SignedInDevice>[] =>
  Array.from({ length: count }, (_, index) => ({
    ...models[index % models.length],
    device_id: `former-${index}`,
    created_at: inDays(-3 * (index + 1)),
  }));
