/** Whether it is known how many rows there are. Without an answer nobody knows, not even that there are none. */
export const isCounted = (list: { rows: readonly unknown[]; isLoading: boolean; hasFailed: boolean }): boolean =>
  list.rows.length > 0 || !(list.isLoading || list.hasFailed);
