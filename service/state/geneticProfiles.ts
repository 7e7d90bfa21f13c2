import type { TrackingProfile } from '../../src/core/profiles/records';
import type { Discovery, GeneticCategory, GeneticProfile, Trait } from '../../src/core/reports/records';
import type { Id } from '../../src/foundation/id';
import { inDays } from '../days';
import { icon, picture } from '../pictures';
import { content } from '../samples/content';
import { persons } from '../samples/persons';
import { traitGroups, traits } from '../samples/traits';
import { type Worded, words } from '../words';
import { type Person, personRecord, reportsOf, sampleRecord } from './people';
import { reportRecord, scoreOf, traitRecord } from './reports';
import { reportByTraits, traitTexts } from './results';

type Profile = Worded<GeneticProfile>;
type Category = Worded<GeneticCategory>;

const BAO = 9902;
const told = (): Profile => content<GeneticProfile>('wellness/genetic-profile-bao');
const isKnown = ({ id }: Person): boolean => id in persons;

const lastIssued = (person: Person) => Math.min(...reportsOf(person).map(({ issued = 0 }) => issued));
const codeOf = ({ category }: Worded<Trait>) => String(category?.score_mapper_id);

const traitsOfReports = (person: Person): Worded<Trait>[] =>
  reportsOf(person).flatMap((test) => {
    const { traits: all = [], discoveries = [] } = reportByTraits(person, test);
    return all.map((trait) => ({
      ...trait,
      result_recommendations:
        trait.result_recommendations ?? discoveries.filter((discovery) => discovery.trait?.id === trait.id),
    }));
  });

/** What the reports of a person tell, each trait once. */
const traitsInReports = (person: Person): Worded<Trait>[] => [
  ...new Map(traitsOfReports(person).map((trait) => [codeOf(trait), trait])).values(),
];

/** The categories are the same for everybody: what a person has of them follows from the reports. */
function withTraits(category: Category, own: Worded<Trait>[]): Category {
  const codes = [
    ...(category.traits ?? []).map(codeOf),
    ...(category.locked_traits ?? []).map(({ score_mapper_id }) => String(score_mapper_id)),
  ];
  const held = own.filter((trait) => codes.includes(codeOf(trait)));
  return {
    ...category,
    no_of_elevated_risks: held.filter((trait) => trait.has_mutation).length || undefined,
    traits: held,
    locked_traits: codes
      .filter((code) => !own.some((trait) => codeOf(trait) === code))
      .map((score_mapper_id) => ({ score_mapper_id })),
  };
}

function generic(person: Person): Profile {
  // What a report tells of a trait holds here, too
  const told = new Map(traitsInReports(person).map((trait) => [trait.id, trait]));
  return {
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
          traits: traits
            .filter((trait) => trait.group === group.id)
            .map((trait) => told.get(trait.id) ?? traitRecord(person, trait)),
          locked_traits: [],
        })),
        rsc_traits: [],
      },
    ],
  };
}

function fromReports(person: Person): Profile {
  const own = traitsInReports(person);
  const groups = (told().profile_detail ?? []).map((group) => ({
    name: group.name,
    categories: group.categories?.map((category) => withTraits(category, own)),
    rsc_traits: [],
  }));
  const unlocked = groups.flatMap(({ categories = [] }) => categories.flatMap((category) => category.traits ?? []));
  return { total_unlocked_traits: unlocked.length, profile_detail: groups };
}

/** What the genetic profile of a person tells. */
export function geneticRecord(person: Person): Profile {
  const profile = person.id === BAO ? told() : isKnown(person) ? fromReports(person) : generic(person);
  return { ...profile, ...personRecord(person), id: person.id };
}

const categoriesOf = (person: Person): Category[] =>
  (geneticRecord(person).profile_detail ?? []).flatMap(({ categories = [] }) => categories);

/** Each trait names the category that it belongs to. */
const inCategory = (category: Category): Worded<Trait>[] =>
  (category.traits ?? []).map((trait) => ({
    ...trait,
    category: { ...trait.category, genetic_categories: [category] },
  }));

export const traitsOfCategory = (person: Person, id: Id | undefined): Worded<Trait>[] =>
  categoriesOf(person)
    .filter((category) => String(category.id) === String(id))
    .flatMap(inCategory);

const allTraits = (person: Person): Worded<Trait>[] => {
  const listed = categoriesOf(person).flatMap(inCategory);
  // Two reports may tell of the same trait, each with an id of its own
  const all = new Map([...traitsOfReports(person), ...listed].map((trait) => [trait.id, trait]));
  return [...all.values()];
};

/** A trait with its genes and what they are for the person. */
export function traitDetail(person: Person, id: Id | undefined): Worded<Trait> | undefined {
  const trait = allTraits(person).find((one) => String(one.id) === String(id));
  if (!trait) return undefined;
  const genes = trait.gene_items ?? traitTexts(trait.category?.score_mapper_id)?.gene_items ?? [];
  const count = (result: number) => genes.filter((gene) => gene.result === result).length;
  return {
    risk_variants_count: count(-2),
    harmful_variants_count: count(-1),
    normal_variants_count: count(0),
    beneficial_variants_count: count(1),
    result_recommendations_count: trait.result_recommendations?.length,
    ...trait,
    gene_items: genes,
  };
}

const withTrait = (trait: Worded<Trait>): Worded<Discovery>[] =>
  (trait.result_recommendations ?? []).map((discovery) => ({ ...discovery, trait, trait_name: trait.name }));

export const discoveriesOfTrait = (person: Person, id: Id | undefined): Worded<Discovery>[] =>
  allTraits(person)
    .filter((trait) => String(trait.id) === String(id))
    .flatMap(withTrait);

/** Reports tell a finding in short: its genes and what to do come with the detail. */
export function discoveryDetail(person: Person, id: Id | undefined): Worded<Discovery> | undefined {
  const inReports = reportsOf(person).flatMap((test) => reportByTraits(person, test).discoveries ?? []);
  const all: Worded<Discovery>[] = [...allTraits(person).flatMap(withTrait), ...inReports];
  const found = all.find((discovery) => String(discovery.id) === String(id));
  const texts = traitTexts(found?.trait?.category?.score_mapper_id);
  const alike = texts?.findings?.find(({ status }) => status === found?.status);
  return found && { recommendation: alike?.recommendation, gene_items: texts?.gene_items, ...found };
}

type Standings = Pick<Worded<TrackingProfile>, 'total_traits' | 'total_unlocked_traits' | 'population_standings'>;

function standingsOf(person: Person): Standings {
  if (person.id === BAO) return content<Standings>('wellness/population-standings-bao') as Standings;
  if (isKnown(person)) {
    return { total_traits: 37, total_unlocked_traits: fromReports(person).total_unlocked_traits };
  }
  const reports = reportsOf(person);
  return {
    total_traits: 120,
    total_unlocked_traits: Math.min(reports.length * 12, 120),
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

/** A tested person with all tests, as the profiles tab lists them. */
export function profileRecord(person: Person): Worded<TrackingProfile> {
  const reports = reportsOf(person);
  return {
    ...personRecord(person),
    id: person.id,
    gene_test: sampleRecord(person),
    test_reports: person.tests.map((test) => reportRecord(person, test)),
    should_show_mini_genetic_profile: reports.length > 0,
    last_report_issued_at: reports.length ? inDays(-lastIssued(person)) : null,
    ...standingsOf(person),
  };
}
