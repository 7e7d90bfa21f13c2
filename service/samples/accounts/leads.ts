import type { Additions } from './sampleAccount';

export const leads: Additions = {
  adv: { leads: 9 },
  boss: { leads: 24 },
  bank: { leads: 57 },
  mgr: { leads: 12 },
};
