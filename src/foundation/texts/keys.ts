import type { en } from './en';

type Leaves<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${Leaves<T[K]>}`;
}[keyof T & string];

/** Every key of the catalogues: flat, or the section, a dot and the key. */
export type TextKey = Leaves<typeof en>;

export type TextValues = Record<string, string | number | null | undefined>;
