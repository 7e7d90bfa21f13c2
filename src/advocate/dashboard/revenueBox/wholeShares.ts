/** Shares of 100 as whole per cent that add up to 100, too: those that lose most by rounding down get what is left. */
export function wholeShares(shares: readonly number[]): number[] {
  const whole = shares.map(Math.floor);
  const left = Math.round(shares.reduce((sum, share) => sum + share, 0)) - whole.reduce((sum, share) => sum + share, 0);
  const byLoss = shares.map((share, place) => ({ place, loss: share % 1 })).sort((one, other) => other.loss - one.loss);
  for (const { place } of byLoss.slice(0, left)) whole[place] = (whole[place] ?? 0) + 1;
  return whole;
}
