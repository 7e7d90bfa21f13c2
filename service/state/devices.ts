import type { SignedInDevice } from '../../src/core/session/records';
import { inDays } from '../days';

const models = [
  { device_type: 'Mobile', device_name: 'Samsung Galaxy S24', geo_ip: 'Ho Chi Minh City, Vietnam' },
  { device_type: 'Desktop', device_name: 'Chrome, Windows 11', geo_ip: 'Da Nang, Vietnam' },
  { device_type: 'Mobile', device_name: 'iPhone của Bảo', geo_ip: '' },
];

/** Where an account had been signed in before; the newest comes first. */
export const seedDevices = (count = 1): SignedInDevice[] =>
  Array.from({ length: count }, (_, index) => ({
    ...models[index % models.length],
    device_id: `former-${index}`,
    created_at: inDays(-3 * (index + 1)),
  }));
