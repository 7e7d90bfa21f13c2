import type { GeneTest, GeneTestState, KitToCollect, TestedPerson } from '../../src/core/profiles/records';
import { inDays } from '../days';
import { picture } from '../pictures';
import { steps } from '../samples/steps';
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
  /** Where the newest sample is, see `steps`; absent: all has been reported. */
  step?: number;
  /** Products, each with the days since its report was issued; without them it waits for the newest sample. */
  tests: (Omit<Test, 'id'> & { id?: number })[];
}

export interface Test {
  id: number;
  product: number;
  issued?: number;
  /** Absent: that of the product's reports. */
  reportClass?: number;
}

export interface Person extends SamplePerson {
  id: number;
  /** The code of the kit. */
  tessaron_id: string;
  tests: Test[];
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

export function sampleRecord({ id, step, gender }: Person): Worded<GeneTest> {
  const current = Math.min(step ?? steps.length - 1, steps.length - 1);
  const { name, daysLeft, motif = 'kit' } = steps[current] ?? {};
  return {
    id: id * 10,
    received_sample_kit_at: current > 1 ? inDays(-3 * current) : null,
    apply_new_external_states: true,
    max_steps_external_state: steps.length - 1,
    current_external_state: {
      code: `EXTERNAL_STATE_${String(step === undefined ? steps.length : current).padStart(3, '0')}`,
      name,
      current_step: current,
      changed_at: inDays(-2),
      images: [{ image: picture(motif, '5086F2'), role: gender, status: 1 }],
    },
    time_until_report_issuance: daysLeft,
  };
}

/** The whole way of a person's sample. */
export const sampleSteps = ({ step = steps.length - 1, gender }: Person): Worded<GeneTestState>[] =>
  steps.map(({ name, about, daysLeft, motif }, index) => ({
    active: index <= step,
    is_failed_state: false,
    name,
    name_past: name,
    name_present: name,
    name_future: name,
    short_description: about,
    step_description: about,
    step_description_past: about,
    step_description_present: about,
    step_description_future: about,
    estimated_time_until_next_step: daysLeft - (steps[index + 1]?.daysLeft ?? 0),
    changed_at: index <= step ? inDays(-2 * (step - index) - 1) : null,
    planned_at: index > step ? inDays((steps[step]?.daysLeft ?? 0) - daysLeft) : null,
    report_available_at: index === steps.length - 1 ? inDays(steps[step]?.daysLeft ?? 0) : null,
    images: [1, 2, 3].map((status) => ({
      image: picture(motif, status === 2 ? 'CCCCCC' : '5086F2'),
      role: gender,
      status,
    })),
  }));

export const kitRecord = ({ id, name, tessaron_id }: Person): KitToCollect => ({
  id,
  tessaron_id,
  customer_data: { name },
});
