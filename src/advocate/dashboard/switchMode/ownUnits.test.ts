import type { UserProfile } from '../../../core/account/records';
import type { AffiliateMode } from '../../../core/advocate/advocateSlice';
import { unitChanges } from './ownUnits';

const [one, two, former] = [71, 72, 99].map((id) => ({ id })) as [{ id: number }, { id: number }, { id: number }];
const clinic = { id: 7, branches: [one, two] };
const school = { id: 9, branches: [] };

type Profile = Pick<UserProfile, 'id' | 'affiliator' | 'support_organizations'>;
const manager: Profile = { id: 1, affiliator: { managed_branches: [one, two] } };
const supporter: Profile = { id: 1, affiliator: null, support_organizations: [clinic, school] };
const advocate = { affiliateMode: true, geneLeadMode: false };
const support = { affiliateMode: true, geneLeadMode: true };

test.each<[string, AffiliateMode, Profile, ReturnType<typeof unitChanges>]>([
  ['before the profile is there', { ...advocate, managedBranch: two }, { ...manager, id: null }, undefined],
  ['without a branch yet', advocate, manager, { managedBranch: one }],
  ['with the branch that was chosen', { ...advocate, managedBranch: { ...two } }, manager, undefined],
  ['with a branch of old', { ...advocate, managedBranch: former }, manager, { managedBranch: one }],
  [
    'who manages none any more',
    { ...advocate, managedBranch: one },
    { id: 1, affiliator: {} },
    { managedBranch: undefined },
  ],
  ['who supports', support, supporter, { organization: clinic, managedBranch: one }],
  ['who supports a school without branches', { ...support, organization: school }, supporter, undefined],
])('somebody %s has organisation and branch set right', (_, mode, profile, expected) => {
  expect(unitChanges(mode, profile)).toEqual(expected);
});
