/** "1 in N" people, of a share in per cent; nothing when there is no such N. */
export const oneIn = (percent: number | undefined): number | undefined =>
  percent && percent > 0 ? Math.round(100 / percent) : undefined;
