/** Ids are numbers in most records and texts in some. */
export type Id = number | string;
