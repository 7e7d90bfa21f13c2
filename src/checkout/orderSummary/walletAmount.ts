/** What somebody wants to take from the wallet, and the limit that was in the way. */
export function walletAmount(typed: string, balance: number, toPay: number): { amount: number; limit?: number } {
  const wanted = Number(typed.replace(/\D/g, '')) || 0;
  const most = Math.min(balance, toPay);
  return wanted > most ? { amount: most, limit: most } : { amount: wanted };
}
