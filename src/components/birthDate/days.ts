/** A calendar day, without a time: a birthday is the same one in every time zone. */
export interface Day {
  day: number;
  /** From 1 on. */
  month: number;
  year: number;
}

const FIRST_YEAR = 1930;

const lengthOf = (month: number, year: number): number => new Date(year, month, 0).getDate();

const range = (from: number, to: number): number[] =>
  Array.from({ length: Math.max(to - from + 1, 1) }, (_, index) => from + index);

export function today(): Day {
  const now = new Date();
  return { day: now.getDate(), month: now.getMonth() + 1, year: now.getFullYear() };
}

/** The values that each part of a date may have beside the other two, up to the last day. */
export const choicesFor = ({ month, year }: Day, last: Day): { [Part in keyof Day]: number[] } => {
  const isLastYear = year === last.year;
  return {
    day: range(1, isLastYear && month === last.month ? last.day : lengthOf(month, year)),
    month: range(1, isLastYear ? last.month : 12),
    year: range(FIRST_YEAR, last.year),
  };
};

/** The date with one part changed, and the others as near to theirs as the calendar allows. */
export function nearestDay(wanted: Day, last: Day): Day {
  const year = Math.min(Math.max(wanted.year, FIRST_YEAR), last.year);
  const month = Math.min(wanted.month, year === last.year ? last.month : 12);
  const day = Math.min(wanted.day, choicesFor({ day: 1, month, year }, last).day.length);
  return { day, month, year };
}

/** Reads "DD/MM/YYYY"; nothing for any other text and for days that no calendar has. */
export function readDay(text: string | null | undefined): Day | undefined {
  const [, day, month, year] = (/^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text ?? '') ?? []).map(Number);
  if (!day || !month || !year || month > 12 || day > lengthOf(month, year)) return undefined;
  return { day, month, year };
}

export const writeDay = ({ day, month, year }: Day): string =>
  [String(day).padStart(2, '0'), String(month).padStart(2, '0'), year].join('/');
