/*
 * Checks that items from two other sections are appended to the profile's section with the id of
 * their source, and that undefined comes back when no section has a usable profile.
 */
import { mergedProfile } from './mergedProfile';

const details = [{ category: { score_mapper_id: 'T_MIND_PROFILE' } }];

test('results from other parts of a report join its profile and remember where they come from', () => {
  const report = {
    id: 1,
    test_sections: [
      { id: 10, category: { score_mapper_id: 56 }, test_items: [{ id: 101 }] },
      { id: 20, test_overview_details: details, test_items: [{ id: 201 }] },
      { id: 30, category: { score_mapper_id: 23 }, test_items: [{ id: 301 }] },
    ],
  };
  const merged = mergedProfile(report);
  // Item 301 precedes 101 although section 10 comes first: the merge looks the sections up by
  // code, in a fixed order.
  expect(merged?.test_sections).toEqual([
    {
      id: 20,
      test_overview_details: details,
      test_items: [{ id: 201 }, { id: 301, test_section_id: 30 }, { id: 101, test_section_id: 10 }],
    },
  ]);
  // Items are copied before the id is added.
  expect(report.test_sections[2]?.test_items).toEqual([{ id: 301 }]);
});

test.each([[[]], [[{ id: 1, test_overview_details: [] }]], [[{ id: 1, test_overview_details: [{}] }]]])(
  'the sections %j hold no profile',
  (test_sections) => {
    expect(mergedProfile({ id: 1, test_sections })).toBeUndefined();
  },
);
