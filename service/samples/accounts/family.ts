import type { SamplePerson } from '../../state/people';
import { persons } from '../persons';

/** Four of the known persons, whose ids are the account's own. */
export const bao: SamplePerson = {
  ...persons[9902],
  phone: '+84912345678',
  tests: [
    { product: 211, issued: 4 },
    { product: 201, issued: 60 },
    { product: 204, issued: 60 },
  ],
};
export const an: SamplePerson = {
  ...persons[9901],
  tests: [{ product: 202, issued: 12 }, { product: 212, issued: 12 }, { product: 213 }],
  step: 6,
};
export const chi: SamplePerson = { ...persons[9903], tests: [{ product: 203 }], step: 3 };
export const bin: SamplePerson = {
  ...persons[9906],
  tests: [{ product: 221 }],
  step: 0,
};
