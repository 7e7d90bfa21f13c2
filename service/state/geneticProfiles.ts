/*
 * Derives from a person's reports the genetic profile, the details of a trait or finding, and the
 * person's entry among the profiles. The traits of the reports are merged by topic, then sorted
 * into the categories of one stored profile; topics that no report covers end up as locked.
 * Lookups by category or trait id go through geneticRecord, which assembles the profile anew on
 * each call. Ids handed in by a caller are compared as text.
 */
import type { TrackingProfile } from '../../src/core/profiles/records';
import type { Discovery, GeneticCategory, GeneticProfile, Trait } from '../../src/core/reports/records';
import { gender as genders } from '../../src/foundation/constants/persons';
import { categoryGeneticType } from '../../src/foundation/constants/reports';
import type { Id } from '../../src/foundation/id';
import { inDays } from '../days';
import { asList, type Worded, words } from '../words';
import { isChild, type Person, personRecord, reportsOf, sampleRecord, type Test } from './people';
import { reportRecord } from './reports';
import {
  asTitle,
  baosTraits,
  cancerDetail,
  codeOf,
  file,
  mostNotable,
  reportByTraits,
  traitGenes,
  traitsIn,
  variantsFor,
  wholeReport,
} from './results';

type Profile = Worded<GeneticProfile>;
type Category = Worded<GeneticCategory>;

const BAO = 9902;
const WHOLE_LIFE = 214;
const DIGESTIVE_CANCERS = 201;

/**
 * Issued counts days back from today, so the smallest number is the latest report. Without reports
 * this is Infinity, which is why profileRecord checks the length first.
 */
const lastIssued = (person: Person) => Math.min(...reportsOf(person).map(({ issued = 0 }) => issued));

const traitsOfReports = (person: Person): Worded<Trait>[] =>
  reportsOf(person).flatMap((test) => {
    // The spread comes after condensed_result, so a discovery that has a condensed text of its own
    // keeps it; the plain result only fills the gap.
    const told = (reportByTraits(person, test).traits ?? []).map((trait) => {
      const found = trait.result_recommendations ?? [];
      return {
        ...trait,
        result_recommendations: found.map((discovery) => ({ condensed_result: discovery.result, ...discovery })),
        result_recommendations_count: found.length,
      };
    });
    // The report itself names the most important ones alone
    return person.id === BAO && test.product === WHOLE_LIFE ? [...told, ...baosTraits()] : told;
  });

/** Two reports name breast cancer differently. */
const topicOf = (trait: Worded<Trait>) => (codeOf(trait) === 'BREAST' ? 'BreastCancer' : codeOf(trait));

/** The report on digestive cancers gives one verdict for all of them. */
function bowelCancerOf(person: Person): Worded<Trait>[] {
  const test = reportsOf(person).find(({ product }) => product === DIGESTIVE_CANCERS);
  // The trait serves as a template for whoever has the test, not just for the person it was
  // written for; the verdict and the counts are replaced below.
  const trait = baosTraits().find((one) => topicOf(one) === 'COLORECTAL');
  if (!test || !trait) return [];
  const report = wholeReport(person, test);
  // PL is counted from the person's own variants while the other counts come from the report, and
  // it alone decides has_mutation: two variants give PL 2 and true, none gives 0 and false.
  const PL = variantsFor(person, codeOf(trait)).length;
  const variant_count = {
    PL,
    H: report.rsc_increased_risk_variants_count ?? 0,
    PR: report.rsc_protective_variants_count ?? 0,
    VUS: report.rsc_uncertain_significance_variants_count ?? 0,
  };
  return [{ ...trait, has_mutation: PL > 0, variant_count }];
}

/** What the reports of a person tell, each trait once. */
const traitsInReports = (person: Person): Worded<Trait>[] => [
  ...new Map([...bowelCancerOf(person), ...traitsOfReports(person)].map((trait) => [topicOf(trait), trait])).values(),
];

/**
 * Takes the number of elevated traits; zero selects the second text.
 */
const cancersOf = (elevated: number) =>
  elevated
    ? words(
        'A variant was found. Your genetic counselor goes through the check-ups with you.',
        'Phát hiện biến thể. Chuyên gia tư vấn di truyền sẽ cùng bạn xem lại lịch tầm soát.',
        '发现变异。遗传咨询师会与您一起安排检查。',
      )
    : words(
        'No variant was found. Regular check-ups remain important.',
        'Không phát hiện biến thể. Bạn vẫn nên khám sàng lọc định kỳ.',
        '未发现变异。仍需定期检查。',
      );

/** The categories are the same for everybody: what a person has of them follows from the reports. */
function withTraits(category: Category, own: Worded<Trait>[], { gender }: Person): Category {
  const { traits: told = [], locked_traits: others = [] } = category;
  // Told and locked topics together define what belongs to the category, whoever has it unlocked.
  // For a woman, a category with BREAST told and PROSTATE locked gives BreastCancer and CERVICAL;
  // if her reports tell only of breast cancer, that one is held and CERVICAL stays locked.
  const codes = [...told.map(topicOf), ...others.map(({ score_mapper_id }) => String(score_mapper_id))].map((code) =>
    code === 'PROSTATE' && gender === genders.FEMALE ? 'CERVICAL' : code,
  );
  const held = own.filter((trait) => codes.includes(topicOf(trait)));
  const elevated = held.filter((trait) => trait.has_mutation).length;
  // With nothing notable, the spread below adds nothing and the category keeps the texts it came
  // with.
  const [notable] = mostNotable(held);
  return {
    ...category,
    no_of_elevated_risks: elevated || undefined,
    ...(notable && {
      predisposition:
        category.category_type === categoryGeneticType.cancer
          ? cancersOf(elevated)
          : notable.genetic_scoring?.DESCRIPTION,
      metabolic_risk_text: notable.short_genetic_standing_str,
    }),
    traits: held,
    locked_traits: codes
      .filter((code) => !own.some((trait) => topicOf(trait) === code))
      .map((score_mapper_id) => ({ score_mapper_id })),
  };
}

/** A risk that a report of its own tells, if the person has that. */
function withReport(risk: Worded<Trait>, person: Person): Worded<Trait> {
  // A risk without an entry in risksOf matches no test and so gets a null report.
  const isOfRisk = ({ product }: Test) => risksOf[codeOf(risk)]?.includes(product);
  const test = reportsOf(person).find(isOfRisk);
  if (!test) return { ...risk, test_report: null };
  const { id, service, rsc_risk_score, rsc_chart_data } = wholeReport(person, test);
  return { ...risk, test_report: { id, service, rsc_risk_score, rsc_chart_data } };
}
/**
 * Product numbers by risk code. With several matches, such as 203 and 214 for Cardio, the first in
 * the order of reportsOf counts.
 */
const risksOf: Readonly<Record<string, number[]>> = { Diabetes: [204], Cardio: [203, WHOLE_LIFE] };

/**
 * Everybody gets this same frame; the traits in it only tell which topics a category has.
 */
const frame = (): Profile => file<GeneticProfile>('wellness/genetic-profile-bao');

/** What the genetic profile of a person tells: all that the reports do, by categories. */
export function geneticRecord(person: Person): Profile {
  // Computed once and handed to each category, since a trait counts as locked only if it is
  // missing from all the person's traits.
  const own = traitsInReports(person);
  const profile_detail = (frame().profile_detail ?? []).map(({ name, categories = [], rsc_traits = [] }) => ({
    name,
    categories: categories.map((category) => withTraits(category, own, person)),
    rsc_traits: isChild(person) ? [] : rsc_traits.map((risk) => withReport(risk, person)),
  }));
  // Counts per category: a trait held in two categories is counted twice.
  const unlocked = profile_detail.flatMap(({ categories }) => categories.flatMap(({ traits = [] }) => traits));
  return { total_unlocked_traits: unlocked.length, profile_detail, ...personRecord(person) };
}

const categoriesOf = (person: Person): Category[] =>
  (geneticRecord(person).profile_detail ?? []).flatMap(({ categories = [] }) => categories);

export const traitsOfCategory = (person: Person, id: Id | undefined): Worded<Trait>[] =>
  categoriesOf(person)
    .filter((category) => String(category.id) === String(id))
    .flatMap(traitsIn);

/**
 * Keyed by id, unlike traitsInReports, which keeps one trait per topic. A trait that was merged
 * away there can therefore still be opened by the id its report gave it.
 */
const allTraits = (person: Person): Worded<Trait>[] => {
  const listed = categoriesOf(person).flatMap(traitsIn);
  // Two reports may tell of the same trait, each with an id of its own
  const all = new Map([...traitsOfReports(person), ...listed].map((trait) => [trait.id, trait]));
  return [...all.values()];
};

/** A trait with its genes and what they are for the person. */
export function traitDetail(person: Person, id: Id | undefined): Worded<Trait> | undefined {
  const trait = allTraits(person).find((one) => String(one.id) === String(id));
  if (!trait) return undefined;
  const cancer = cancerDetail(person, trait);
  // The first source that has a list wins: the cancer details, the trait itself, then the genes
  // known for its code.
  const genes = cancer?.gene_items ?? trait.gene_items ?? traitGenes(trait.category?.score_mapper_id)?.gene_items ?? [];
  // Results run from -2 for risk to 1 for beneficial: genes with -2, 0, 0 and 1 give counts of 1,
  // 0, 2 and 1. These are defaults only, as members of the cancer details and then of the trait
  // overwrite them; the gene list is set last.
  const count = (result: number) => genes.filter((gene) => gene.result === result).length;
  return {
    risk_variants_count: count(-2),
    harmful_variants_count: count(-1),
    normal_variants_count: count(0),
    beneficial_variants_count: count(1),
    result_recommendations_count: trait.result_recommendations?.length,
    ...cancer,
    ...trait,
    gene_items: genes,
  };
}

/**
 * Each discovery carries its trait along, because discoveryDetail finds the genes through it.
 */
const withTrait = (trait: Worded<Trait>): Worded<Discovery>[] =>
  (trait.result_recommendations ?? []).map((discovery) => ({ ...discovery, trait, trait_name: trait.name }));

export const discoveriesOfTrait = (person: Person, id: Id | undefined): Worded<Discovery>[] =>
  allTraits(person)
    .filter((trait) => String(trait.id) === String(id))
    .flatMap(withTrait);

/** A finding with its genes and what to do. */
export function discoveryDetail(person: Person, id: Id | undefined): Worded<Discovery> | undefined {
  const inReports = reportsOf(person).flatMap((test) => reportByTraits(person, test).discoveries ?? []);
  // Findings of the reports come first, so for equal ids theirs is the one found.
  const all: Worded<Discovery>[] = [...inReports, ...allTraits(person).flatMap(withTrait)];
  const found = all.find((discovery) => String(discovery.id) === String(id));
  if (!found) return undefined;
  // The list of points becomes the recommendation only where the finding has none of its own, as
  // it is spread last.
  const { recommendation_list: points, trait } = found;
  return {
    recommendation: points && asList(points),
    gene_items: traitGenes(trait?.category?.score_mapper_id)?.gene_items,
    ...found,
  };
}

/**
 * The lowest result_score that still counts as a good standing; a missing score is taken as 0 and
 * drops out.
 */
const HIGH = 6;
/**
 * Also sets how many standings are shown. Sorted by ascending VALUE, standings of 30, 5, 20 and 12
 * leave 5, 12 and 20, coloured in this order.
 */
const colours = ['#F6B028', '#FA9939', '#9D37F4'];

/** In what a person is better off than most. */
const standingsOf = (traits: Worded<Trait>[]) =>
  traits
    .filter(({ higher_is_better, result_score }) => higher_is_better === 1 && (result_score ?? 0) >= HIGH)
    .sort((one, other) => Number(one.genetic_standing?.VALUE) - Number(other.genetic_standing?.VALUE))
    .slice(0, colours.length)
    .map(({ name, category, short_genetic_standing_str, genetic_standing }, index) => ({
      PHENOTYPE: name ?? category?.name,
      DESCRIPTION: asTitle(short_genetic_standing_str),
      VALUE: genetic_standing?.VALUE,
      COLOR: colours[index],
      ICON: category?.trait_male_icon,
    }));

/** A tested person with all tests, as the profiles tab lists them. */
export function profileRecord(person: Person): Worded<TrackingProfile> {
  const reports = reportsOf(person);
  // The totals and the standings share this one result, so they agree with each other. Three held
  // and four locked traits make a total of seven, three of them unlocked.
  const categories = categoriesOf(person);
  const traits = categories.flatMap(({ traits: own = [] }) => own);
  const locked = categories.flatMap(({ locked_traits: others = [] }) => others);
  return {
    ...personRecord(person),
    id: person.id,
    gene_test: sampleRecord(person),
    test_reports: person.tests.map((test) => reportRecord(person, test)),
    should_show_mini_genetic_profile: reports.length > 0,
    last_report_issued_at: reports.length ? inDays(-lastIssued(person)) : null,
    total_traits: traits.length + locked.length,
    total_unlocked_traits: traits.length,
    population_standings: standingsOf(traits),
  };
}
