import type { UserProfile } from '../../src/core/account/records';
import type { Page } from '../../src/core/request/types';
import type { MobileConfig } from '../../src/core/session/records';
import { accountOf, bodyOf, notFound, routes } from '../http';

/** What a user may change of the own profile. */
const editable = ['name', 'gender', 'dob', 'address', 'contact_phone'] as const;

export const account = routes()
  .get('/api/v1/mobile-config/', (c) =>
    c.json({
      features_access: accountOf(c).sample.permissions.map((type) => ({ type, can_you_access_feature: true })),
      latest_version: { request_update: 0 },
      current_version: { all_services_for_sale: true },
      global_config: { enable_share_and_receive: true },
    } satisfies MobileConfig),
  )
  .get('/api/v1/user-profile/', (c) => c.json({ results: [accountOf(c).profile] } satisfies Page<UserProfile>))
  .patch('/api/v1/user-profile/:id/', async (c) => {
    const { profile } = accountOf(c);
    if (c.req.param('id') !== String(profile.id)) throw notFound();
    const changes = await bodyOf<UserProfile>(c);
    for (const name of editable) if (name in changes) Object.assign(profile, { [name]: changes[name] });
    return c.json(profile satisfies UserProfile);
  })
  .post('/api/v1/devices/', async (c) => {
    const { registration_id } = await bodyOf<{ registration_id: string }>(c);
    if (registration_id) accountOf(c).pushTokens.add(registration_id);
    return c.json({});
  })
  .delete('/api/v1/devices/delete/', async (c) => {
    const { registration_id = '' } = await bodyOf<{ registration_id: string }>(c);
    accountOf(c).pushTokens.delete(registration_id);
    return c.json({});
  });
