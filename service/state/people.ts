import type {
  GeneTest,
  GeneTestState,
  KitToCollect,
  LiteCustomer,
  TestedPerson,
} from '../../src/core/profiles/records';
import { inDays } from '../days';
import { splitNumber } from '../phoneNumbers';
import { stepPicture } from '../pictures';
import { partsOf } from '../samples/products';
import { failedStep, olderSteps, steps } from '../samples/steps';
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
  isChild?: boolean;
  /** Nobody has confirmed the person's details yet. */
  isUnconfirmed?: boolean;
  /** 1 Vietnamese (Kinh). */
  ethnicity?: number;
  /** How many days ago the laboratory got the first sample. */
  received?: number;
  phone?: string;
  /** Where reports go as files; absent: as the person's results have it. */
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
  /** Absent: that of the product's reports. */
  reportClass?: number;
}

export interface Person extends SamplePerson {
  id: number;
  /** The code of the kit. */
  tessaron_id: string;
  tests: Test[];
  /** Somebody comes for the kit. */
  isPickUpAsked?: boolean;
}

export function seedPeople(accountId: number, samples: SamplePerson[] = []): Person[] {
  return samples.map((sample, index) => {
    const { id = accountId * 10 + index + 1 } = sample;
    return {
      ...sample,
      id,
      tessaron_id: `TS${id}`,
      tests: sample.tests.map((test, place) => ({ id: id * 10 + place + 1, ...test })),
    };
  });
}

/** As long as an address on the chain, and always the same. */
export const walletAddress = ({ id }: Pick<Person, 'id'>): string => `0x${String(id).repeat(10).slice(0, 40)}`;

export const isReported = ({ issued }: Person['tests'][number]): boolean => issued !== undefined;
export const reportsOf = (person: Person) => person.tests.filter(isReported);

export const personRecord = (person: Person): TestedPerson => ({
  id: person.id,
  name: person.name,
  gender: person.gender,
  dob: person.dob ?? null,
  tessaron_id: person.tessaron_id,
  is_kid: Boolean(person.isChild),
  is_confirmed: !person.isUnconfirmed,
  ethnicity_type: person.ethnicity,
});

const LAST = steps.length - 1;

/** The place of an older sample in its shorter list. */
const olderPlace = ({ step = LAST }: Person): number => Math.min(step, 5);

/** A step as it is for the person: the one that the sample has failed at reads otherwise. */
const stepOf = ({ step = LAST, hasFailed }: Person, place: number): Worded<GeneTestState> =>
  (hasFailed && place === step && failedStep(place)) || (steps[place]?.step ?? {});

const pictureOf = ({ gender }: Person, place: number, isAhead = false): string =>
  stepPicture(steps[place]?.motif ?? 'kit', { role: gender, step: place, steps: steps.length, isAhead });

export function sampleRecord(person: Person): Worded<GeneTest> {
  const { id, step, isOldModel } = person;
  const current = Math.min(step ?? LAST, LAST);
  const record = {
    id: id * 10,
    received_sample_kit_at: current > 1 ? inDays(-3 * current) : null,
    apply_new_external_states: !isOldModel,
    time_until_report_issuance: steps[current]?.daysLeft ?? 0,
  };
  if (isOldModel) {
    return { ...record, current_proceeding_state: { name: olderSteps(0)[olderPlace(person)]?.state?.name } };
  }
  return {
    ...record,
    max_steps_external_state: steps.length,
    current_external_state: {
      code: `EXTERNAL_STATE_${String(step === undefined ? steps.length + 1 : current).padStart(3, '0')}`,
      name: stepOf(person, current).name,
      current_step: current,
      changed_at: inDays(-1),
      images: [{ image: pictureOf(person, current), role: person.gender, status: 1 }],
    },
  };
}

/** The whole way of a person's sample. */
export function sampleSteps(person: Person): Worded<GeneTestState>[] {
  if (person.isOldModel) return olderSteps(olderPlace(person));
  const { step: current = LAST, gender, hasFailed } = person;
  const daysLeft = steps[current]?.daysLeft ?? 0;
  return steps.map((_, place) => ({
    ...stepOf(person, place),
    active: place <= current,
    changed_at: place <= current ? inDays(-2 * (current - place) - 1) : null,
    planned_at: null,
    // After a failure nobody can say
    report_available_at: place === LAST && !hasFailed ? inDays(daysLeft) : null,
    images: [1, 2, 3].map((status) => ({
      image: pictureOf(person, place, status === 2),
      role: gender,
      status,
    })),
  }));
}

/** The kit is with the customer. */
export const waitsForPickUp = ({ step, isPickUpAsked }: Person): boolean => step === 0 && !isPickUpAsked;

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
