import { startClient } from '../../../testing/startClient';
import { actionUpdateUserProfile } from '../account/userProfileSlice';
import { loads, type Pages } from '../request/loads';
import { leadChanged } from './confirmed';
import type { Lead } from './records';

const OTHER = 99;

it('a lead that moves on stays with who holds it, also when somebody else has contacted it', async () => {
  const client = await startClient();
  const { profile } = client.signIn('adv');
  client.store.dispatch(actionUpdateUserProfile(structuredClone(profile)));
  const keyOf = (id: unknown, status_of_stage: number) =>
    ['leads', { of: 'advocate', id }, { status_of_stage, term: '' }] as const;
  const hold = (holder: unknown, stage: number, rows: Partial<Lead>[]) =>
    loads.setQueryData(keyOf(holder, stage), { pages: [rows], pageParams: [undefined] });
  const count = (holder: unknown, stage: number) =>
    loads.getQueryData<Pages<Lead>>(keyOf(holder, stage))?.pages.flat().length;
  const own = profile.affiliator?.id;
  hold(OTHER, 1, [{ id: 1, status_of_stage: 1 }]);
  hold(OTHER, 2, []);
  hold(own, 2, []);

  leadChanged(1, { status_of_stage: 2 });
  expect([count(OTHER, 1), count(OTHER, 2), count(own, 2)]).toEqual([0, 1, 0]);
});
