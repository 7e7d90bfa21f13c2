/** How far a price lies from another one, in whole per cent; 0 where there is nothing to compare with. */
export function getPercentSavings(price: number, regularPrice: number): number {
  if (!regularPrice) return 0;
  const share = (100 * (price - regularPrice)) / regularPrice;
  // Binary fractions may fall just short of the whole number
  return Math.trunc(Math.abs(share) + 1e-9);
}
