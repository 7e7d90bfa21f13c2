import { useState } from 'react';
import type { LoadedRecord } from '../../../components/loading/Loaded';
import { listTestCategories } from '../../../core/advocate/endpoints';
import type { LeadShoppingProfile, OrderableService } from '../../../core/advocate/records';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { Id } from '../../../foundation/id';
import { chooseLine, isChosen, type Lines, overlapping, type ServicePress, split } from './choice';

/** What can be ordered for somebody, after what has been chosen already. */
function useOrderable(key: string, id: Id, selected_test_category_ids: Id[]) {
  return useLoaded([key, id, selected_test_category_ids], async () => {
    const list = bodyOf(await listTestCategories({ shopping_profile_id: id, selected_test_category_ids }));
    return list && arrayFormat(list);
  });
}

const asSplit = (loaded: LoadedRecord<OrderableService[]>, services = loaded.content) => ({
  ...loaded,
  content: services && split(services),
});

/** What somebody gets with an order. Which further results there are follows what has been chosen already. */
export function useServiceChoice({ id, items }: LeadShoppingProfile) {
  const [lines, setLines] = useState<Lines>(items ?? []);
  const [asked, setAsked] = useState<ServicePress>();
  const chosen = lines.flatMap(({ test_category }) => test_category?.id ?? []);
  const forNew = useOrderable('new', id ?? '', []);
  const forUnlock = useOrderable('unlock', id ?? '', chosen);
  // The former list stays until the next one is there
  const [held, setHeld] = useState<OrderableService[]>();
  if (forUnlock.content && forUnlock.content !== held) setHeld(forUnlock.content);
  const { hasFailed, hasReloadFailed } = forUnlock;

  const press = (wasChosen: boolean, service: OrderableService, isUnlock: boolean) => {
    const wanted = { service, isUnlock, isChosen: wasChosen };
    if (overlapping(lines, wanted).length) setAsked(wanted);
    else setLines(chooseLine(lines, wanted));
  };

  return {
    lines,
    press,
    newServices: asSplit(forNew),
    unlockServices: asSplit(
      { ...forUnlock, hasFailed: hasFailed && !held, hasReloadFailed: hasReloadFailed || (hasFailed && Boolean(held)) },
      held?.filter((service) => service.can_buy || isChosen(lines, service, true)),
    ),
    /** Other results may be offered in a moment. */
    isChanging: forUnlock.isLoading && Boolean(held),
    /** A service that includes what is chosen already: the user is asked whether it shall take its place. */
    asked,
    included: asked ? overlapping(lines, asked) : [],
    answer: (isAccepted: boolean) => {
      if (isAccepted && asked) setLines(chooseLine(lines, asked));
      setAsked(undefined);
    },
  };
}
