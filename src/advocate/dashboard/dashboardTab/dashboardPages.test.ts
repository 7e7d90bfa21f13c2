import { cartRefusal } from '../../../core/advocate/access';
import type { RootState } from '../../../core/store/rootReducer';
import { dashboardPages } from './dashboardPages';

const branch = { id: 1 };

test.each([
  ['an advocate', {}, 'BASIC', ['personal'], undefined],
  ['a manager', { managedBranch: branch }, 'BASIC', ['corporate', 'personal'], undefined],
  ['a manager at a partner bank', { managedBranch: branch }, 'VOZ', ['corporate'], 'affiliate.feature_advocate_only'],
  ['an advocate of a partner bank', {}, 'VOZ', ['personal'], undefined],
  [
    'a supporter',
    { geneLeadMode: true, managedBranch: branch },
    'BASIC',
    ['corporate'],
    'affiliate.feature_not_accessible',
  ],
  ['a supporter without a branch', { geneLeadMode: true }, 'BASIC', [], 'affiliate.feature_not_accessible'],
])('%s has the right pages, and the cart or none', (_who, mode, lead_definition_group_code, pages, refusal) => {
  const state = {
    advocate: { affiliate: { affiliateMode: true, geneLeadMode: false, ...mode } },
    userprofile: { userprofile: { affiliator: { lead_definition_group_code } } },
  } as RootState;
  expect([dashboardPages(state), cartRefusal(state)]).toEqual([pages, refusal]);
});
