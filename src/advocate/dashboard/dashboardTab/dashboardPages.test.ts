import { dashboardPages } from './dashboardPages';

const branch = { id: 1 };

test.each([
  ['an advocate', {}, 'BASIC', ['personal']],
  ['a manager', { managedBranch: branch }, 'BASIC', ['corporate', 'personal']],
  ['a manager at a partner bank', { managedBranch: branch }, 'VOZ', ['corporate']],
  ['an advocate of a partner bank', {}, 'VOZ', ['personal']],
  ['a supporter', { geneLeadMode: true, managedBranch: branch }, 'BASIC', ['corporate']],
  ['a supporter without a branch', { geneLeadMode: true }, 'BASIC', []],
])('%s has the right pages', (_who, mode, group, pages) => {
  expect(dashboardPages({ geneLeadMode: false, ...mode }, group)).toEqual(pages);
});
