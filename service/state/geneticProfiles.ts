import type { TrackingProfile } from '../../src/core/profiles/records';
import type { GeneticProfile } from '../../src/core/reports/records';
import { inDays } from '../days';
import { icon, picture } from '../pictures';
import { traitGroups, traits } from '../samples/traits';
import { type Worded, words } from '../words';
import { type Person, personRecord, reportsOf, sampleRecord } from './people';
import { reportRecord, scoreOf, traitRecord } from './reports';

const lastIssued = (person: Person) => Math.min(...reportsOf(person).map(({ issued = 0 }) => issued));

/** A tested person with all tests, as the profiles tab lists them. */
export function profileRecord(person: Person): Worded<TrackingProfile> {
  const reports = reportsOf(person);
  const unlocked = Math.min(reports.length * 12, 120);
  return {
    ...personRecord(person),
    id: person.id,
    gene_test: sampleRecord(person),
    test_reports: person.tests.map((test) => reportRecord(person, test)),
    should_show_mini_genetic_profile: reports.length > 0,
    last_report_issued_at: reports.length ? inDays(-lastIssued(person)) : null,
    total_traits: 120,
    total_unlocked_traits: unlocked,
    population_standings: reports.length
      ? traits.slice(0, 3).map((trait) => ({
          PHENOTYPE: trait.name,
          DESCRIPTION: trait.findings[0]?.short,
          VALUE: Math.round(scoreOf(person, trait.id) * 10),
          COLOR: '#5086F2',
          ICON: icon(trait.motif, '5086F2'),
        }))
      : [],
  };
}

/** What the genetic profile of a person tells. */
export const geneticRecord = (person: Person): Worded<GeneticProfile> => ({
  ...personRecord(person),
  total_unlocked_traits: traits.length,
  profile_detail: [
    {
      name: words('Body and nutrition', 'Cơ thể và dinh dưỡng', '身体与营养'),
      categories: traitGroups.map((group) => ({
        id: group.id,
        name: group.name,
        icon: icon(group.motif, group.colour),
        category_type: group.type,
        illustration_present: picture(group.motif, group.colour),
        predisposition: group.predisposition,
        metabolic_risk_text: group.predisposition,
        traits: traits.filter((trait) => trait.group === group.id).map((trait) => traitRecord(person, trait)),
        locked_traits: [],
      })),
      rsc_traits: [],
    },
  ],
});
