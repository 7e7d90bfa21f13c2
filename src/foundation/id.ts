/** Ids are numbers in most records and texts in some. */
export type Id = number | string;

/**
 * Whether both name the same record, wherever each comes from: links and messages name it by a text. Who has no id is
 * nobody's twin.
 */
export const sameId = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  one !== undefined && one !== null && String(one) === String(other);
