type Members = Record<string, unknown>;

const isRecord = (value: unknown): value is Members => typeof value === 'object' && value !== null;

/**
 * Up to record 4 answers had a slice of their own, and the doubt about a withdrawal stood in the wallet. Whoever updates
 * loses neither: a withdrawal would be sent twice.
 */
export function withFormerNames({ answers, ...stored }: Members): Members {
  if (!isRecord(answers) || stored.underWay) return stored;
  const { owner = '', kept = {} } = answers;
  const doubt = isRecord(stored.geneWallet) && stored.geneWallet.doubtfulWithdrawal;
  if (!isRecord(kept) || !isRecord(doubt)) return { ...stored, underWay: { owner, kept } };
  const own = { ...(kept[String(owner)] as Members), withdrawal: { ...doubt, at: Date.now() } };
  return { ...stored, underWay: { owner, kept: { ...kept, [String(owner)]: own } } };
}
