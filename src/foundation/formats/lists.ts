/** What the server calls a list may be missing or, when empty, a record. */
export const arrayFormat = <T>(value: T[] | null | undefined): T[] => (Array.isArray(value) ? value : []);

/** Lists are keyed by the position of their rows. */
export const keyExtractor = (_item: unknown, index: number): string => String(index);

/** The balance of one kind, see `balanceType`. */
export const getUnitValue = <T extends { token?: { type?: number } | null }>(
  balances: T[] | null | undefined,
  type: number,
): T | undefined => arrayFormat(balances).find((balance) => balance.token?.type === type);

interface ReportedPerson {
  should_show_mini_genetic_profile?: boolean;
  last_report_issued_at?: string | null;
}

/** Those with a mini genetic profile, the latest report first; a person without a date counts as reported now. */
export function getProfileHaveMiniGenetic<T extends ReportedPerson>(profiles: readonly T[] | null | undefined): T[] {
  const now = Date.now();
  const issued = ({ last_report_issued_at: date }: T) => (date ? Date.parse(date) : now);
  return (profiles ?? [])
    .filter((profile) => profile.should_show_mini_genetic_profile)
    .sort((one, other) => issued(other) - issued(one));
}
