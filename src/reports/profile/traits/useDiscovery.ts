/*
 * Loads one finding of a customer and, beside it, the list of findings that share its trait. The
 * trait id comes out of the merged `page`, so the list depends on what the detail or the route
 * item supplies. Until that id is known the list is not wanted.
 */
import type { ReportsParams } from '../../../core/navigation/params/reports';
import { getDiscoveryDetailGenetic, getListDiscoveriesGenetic } from '../../../core/reports/endpoints';
import type { Discovery } from '../../../core/reports/records';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { usePagedList } from '../../../core/request/usePagedList';
import { parse_query_string } from '../../../foundation/formats/addresses';
import type { Id } from '../../../foundation/id';
import { withListed } from './traitRules';

interface Query {
  person: Id | undefined;
  trait: Id | undefined;
}

/** A finding with the others of its trait. Nothing stays of the one shown before. */
export function useDiscovery({ item, customer }: ReportsParams['DiscoveryDetail']) {
  const person = customer?.id;
  const detail = useLoaded([person, item.id], async () =>
    person && item.id ? bodyOf(await getDiscoveryDetailGenetic(person, item.id)) : undefined,
  );
  // An item counts as a list entry when it has a `result` key; otherwise `withListed` gets the
  // detail alone.
  const page = withListed(detail, 'result' in item ? item : undefined);
  const trait = page.content?.trait?.id;
  const others = usePagedList<Discovery, Query>(
    (query) =>
      query.person && query.trait
        ? getListDiscoveriesGenetic(query.person, { parent_trait_id: query.trait })
        : undefined,
    { person, trait },
    {
      isWanted: trait !== undefined,
      // The query parsed from the address replaces `parent_trait_id` here, so the address itself
      // must carry the filter.
      loadNext: (address) => getListDiscoveriesGenetic(person ?? '', parse_query_string(address)),
    },
  );
  return { page, others };
}
