import { known } from '../persons';

/** Four of the family as several accounts have them. */
export const bao = known(9902, {
  phone: '+84912345678',
  tests: [
    { product: 211, issued: 4 },
    { product: 201, issued: 60 },
    { product: 204, issued: 60 },
  ],
});
export const an = known(9901, {
  tests: [
    { product: 202, issued: 12 },
    { product: 212, issued: 12 },
    { product: 213, unlockedIn: 6 },
  ],
});
export const chi = known(9903, { tests: [{ product: 203 }], step: 3 });
export const bin = known(9906, { tests: [{ product: 224 }], step: 0 });
