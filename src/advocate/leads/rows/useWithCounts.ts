import { askAgain, outdate } from '../../../core/request/loads';
import { usePull } from '../../../core/request/usePull';

/** The rows of a page that counts leads, too: what brings one of both anew brings the other. */
export const useWithCounts = <List extends object>(list: List) => ({
  ...list,
  reload: () => outdate('leads', 'figures'),
  ...usePull(() => askAgain('leads', 'figures')),
});
