import type { en } from './en';

type Leaves<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${Leaves<T[K]>}`;
}[keyof T & string];

/** Only Vietnamese has this text: its sentence ends in a name that is drawn apart. */
type VietnameseKey = 'new_referral.received_from_using_link_2';

/** Every key of the catalogues: flat, or the section, a dot and the key. */
export type TextKey = Leaves<typeof en> | VietnameseKey;

export type TextValues = Record<string, string | number | null | undefined>;
