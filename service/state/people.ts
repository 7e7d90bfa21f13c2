import type {
  GeneTest,
  GeneTestState,
  KitToCollect,
  LiteCustomer,
  TestedPerson,
} from '../../src/core/profiles/records';
import { ageOf, inDays } from '../days';
import { splitNumber } from '../phoneNumbers';
import { stepPicture } from '../pictures';
import { kitOf } from '../samples/kits';
import { GROWN_UP, isTest, onlyFor, type Product, partsOf } from '../samples/products';
import { awaitedPickUp, failedStep, olderSteps, READING, RECEIVED, steps } from '../samples/steps';
import type { Worded } from '../words';

/** A tested person as the sample accounts describe one. */
export interface SamplePerson {
  /** Absent: numbered by the account. */
  id?: number;
  name: string;
  /** 1 male, 2 female. */
  gender: number;
  /** "DD/MM/YYYY" */
  dob?: string;
  /** Nobody has confirmed the person's details yet. */
  isUnconfirmed?: boolean;
  /** 1 Vietnamese (Kinh). */
  ethnicity?: number;
  phone?: string;
  /** Where reports go as files. */
  email?: string;
  /** Where the newest sample is, see `steps`; absent: all has been reported. */
  step?: number;
  /** The newest sample has failed there. */
  hasFailed?: boolean;
  /** Its steps are told in the older way. */
  isOldModel?: boolean;
  /** Products, each with the days since its report was issued; without them it waits for the newest sample. */
  tests: (Omit<Test, 'id'> & { id?: number })[];
}

export interface Test {
  id: number;
  product: number;
  issued?: number;
  /** Comes from a sample that has been tested before, in so many days. */
  unlockedIn?: number;
  /** Its report shows what could be read, if somebody paid for it. */
  isLocked?: boolean;
  /** Absent: that of the product's reports. */
  reportClass?: number;
  /** The package that it was bought in. */
  package?: number;
}

export interface Person extends Omit<SamplePerson, 'step'> {
  id: number;
  /** The code of the kit. */
  tessaron_id: string;
  tests: Test[];
  /** When the newest sample got to each of its steps so far. */
  way: string[];
  /** Somebody comes for the kit. */
  isPickUpAsked?: boolean;
}

const LAST = steps.length - 1;
const daysFrom = (place: number): number => steps[place]?.daysLeft ?? 0;

/** Of a sample that got to a step so many days ago, and took as long as usual before. */
const wayTo = (place: number, daysAgo: number): string[] =>
  Array.from({ length: place + 1 }, (_, each) => inDays(daysFrom(place) - daysFrom(each) - daysAgo));

export function seedPeople(accountId: number, samples: SamplePerson[] = []): Person[] {
  return samples.map(({ step, ...sample }, index) => {
    const { id = accountId * 10 + index + 1 } = sample;
    const firstReport = Math.max(1, ...sample.tests.map(({ issued = 0 }) => issued));
    return {
      ...sample,
      id,
      tessaron_id: kitOf(id),
      tests: sample.tests.map((test, place) => ({ id: id * 10 + place + 1, ...test })),
      way: step === undefined ? wayTo(LAST, firstReport) : wayTo(step, 1),
    };
  });
}

/** As long as an address on the chain, and always the same. */
export const walletAddress = ({ id }: Pick<Person, 'id'>): string => `0x${String(id).repeat(10).slice(0, 40)}`;

export const isReported = ({ issued }: Person['tests'][number]): boolean => issued !== undefined;
/** All that was paid for. */
export const testsOf = ({ tests }: Person) => tests.filter(({ isLocked }) => !isLocked);
/** The products of all that, packages included. */
export const productsOf = (person: Person): number[] => [
  ...new Set(testsOf(person).flatMap(({ product, package: whole }) => (whole ? [product, whole] : product))),
];
export const reportsOf = (person: Person) => testsOf(person).filter(isReported);

export const isChild = ({ dob }: Pick<Person, 'dob'>): boolean => dob !== undefined && ageOf(dob) < GROWN_UP;

const FOR_CHILDREN = 13;
/** Children have tests of their own, and not everybody has a womb. */
export const isFor = (product: Product, person: Pick<Person, 'dob' | 'gender'>): boolean =>
  !isTest(product) ||
  ((product.category === FOR_CHILDREN) === isChild(person) && (onlyFor[product.id] ?? person.gender) === person.gender);

export const personRecord = (person: Person): TestedPerson => ({
  id: person.id,
  name: person.name,
  gender: person.gender,
  dob: person.dob ?? null,
  tessaron_id: person.tessaron_id,
  is_kid: isChild(person),
  is_confirmed: !person.isUnconfirmed,
  ethnicity_type: person.ethnicity,
});

const placeOf = ({ way }: Person): number => way.length - 1;
/** The newest sample has given its reports. */
export const isThrough = (person: Person): boolean => placeOf(person) === LAST;

/** The place of an older sample in its shorter list. */
const olderPlace = (person: Person): number => Math.min(placeOf(person), 5);

/** Until the report. Nobody can say while a good sample is missing. */
const daysLeft = (person: Person): number | null =>
  person.hasFailed || placeOf(person) === 0 ? null : daysFrom(placeOf(person));

/** A step as it is for the person: it reads otherwise where the sample has failed, or somebody comes for it. */
function stepOf(person: Person, place: number): Worded<GeneTestState> {
  const step = steps[place]?.step ?? {};
  if (place !== placeOf(person)) return step;
  if (person.hasFailed) return failedStep(place) ?? step;
  return person.isPickUpAsked && place === 0 ? { ...step, ...awaitedPickUp } : step;
}

const pictureOf = ({ gender }: Person, place: number, isAhead = false): string =>
  stepPicture(steps[place]?.motif ?? 'kit', { role: gender, step: place, steps: steps.length, isAhead });

/** 9: another sample is needed, 10: all is done. */
function codeOf(person: Person): string {
  const place = placeOf(person);
  const number = isThrough(person) ? 10 : person.hasFailed && place < READING ? 9 : place;
  return `EXTERNAL_STATE_${String(number).padStart(3, '0')}`;
}

export function sampleRecord(person: Person): Worded<GeneTest> {
  const { id, isOldModel, way } = person;
  const record = {
    id: id * 10,
    received_sample_kit_at: way[RECEIVED] ?? null,
    apply_new_external_states: !isOldModel,
    time_until_report_issuance: daysLeft(person),
  };
  if (isOldModel) {
    return { ...record, current_proceeding_state: { name: olderSteps(0)[olderPlace(person)]?.state?.name } };
  }
  const place = placeOf(person);
  return {
    ...record,
    max_steps_external_state: steps.length,
    current_external_state: {
      code: codeOf(person),
      name: stepOf(person, place).name,
      current_step: place + 1,
      changed_at: way.at(-1),
      images: [{ image: pictureOf(person, place), role: person.gender, status: 1 }],
    },
  };
}

/** The whole way of a person's sample. */
export function sampleSteps(person: Person): Worded<GeneTestState>[] {
  if (person.isOldModel) return olderSteps(olderPlace(person));
  const days = daysLeft(person);
  const report = isThrough(person) ? person.way[LAST] : days === null ? null : inDays(days);
  return steps.map((_, place) => ({
    ...stepOf(person, place),
    active: place <= placeOf(person),
    changed_at: person.way[place] ?? null,
    planned_at: null,
    report_available_at: place === LAST ? report : null,
    images: [1, 2, 3].map((status) => ({
      image: pictureOf(person, place, status === 2),
      role: person.gender,
      status,
    })),
  }));
}

export const canFail = (person: Person): boolean =>
  !person.isOldModel && !person.hasFailed && failedStep(placeOf(person)) !== undefined;

/** The kit is with the customer. */
export const waitsForPickUp = (person: Person): boolean => placeOf(person) === 0 && !person.isPickUpAsked;

/**
 * The newest sample gets to its next step, a failed one is taken once more. At the last step its reports are there, and
 * so are those that were made of an older sample.
 */
export function goOn(person: Person): Test[] {
  if (person.hasFailed) {
    Object.assign(person, { hasFailed: false, isPickUpAsked: false, way: [] });
  }
  if (!isThrough(person)) person.way.push(inDays(0));
  const issued = isThrough(person) ? person.tests.filter((test) => !isReported(test)) : [];
  for (const test of issued) Object.assign(test, { issued: 0, unlockedIn: undefined });
  return issued;
}

export const kitRecord = ({ id, name, tessaron_id }: Person): KitToCollect => ({
  id,
  tessaron_id,
  customer_data: { name },
});

/** A person with the number under which to call. */
export function liteRecord({ id, name, phone }: Person): LiteCustomer {
  const { dialCode, national } = splitNumber(phone);
  return { id, name, phone: dialCode + national, country_code: dialCode, national_number: national };
}

/** Somebody who has a part of a larger test only pays for the rest. */
export const isUpgradeFor = (person: Person | undefined, product: number): boolean =>
  Boolean(person?.tests.some((test) => partsOf[product]?.includes(test.product)));
