import { useState } from 'react';
import { listTestCategories } from '../../../core/advocate/endpoints';
import type { LeadShoppingProfile, OrderableService } from '../../../core/advocate/records';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { Id } from '../../../foundation/id';
import { chooseLine, isChosen, type Lines, overlapping, type ServicePress, split } from './choice';

/** What can be ordered for somebody follows what has been chosen already. */
export function useServiceChoice({ id, items }: LeadShoppingProfile) {
  const [lines, setLines] = useState<Lines>(items ?? []);
  const [asked, setAsked] = useState<ServicePress>();
  const chosen = lines.flatMap(({ test_category }) => test_category?.id ?? []);

  const load = (key: string, selected_test_category_ids: Id[]) => ({
    key: [key, id, selected_test_category_ids],
    load: async () => {
      const list = bodyOf(await listTestCategories({ shopping_profile_id: id ?? '', selected_test_category_ids }));
      return list && arrayFormat(list);
    },
  });
  const forNew = load('new', []);
  const forUnlock = load('unlock', chosen);
  const newServices = useLoaded(forNew.key, forNew.load);
  const unlocks = useLoaded(forUnlock.key, forUnlock.load);
  // The former list stays until the next one is there
  const [held, setHeld] = useState<OrderableService[]>();
  if (unlocks.content && unlocks.content !== held) setHeld(unlocks.content);

  const unlockable = (held ?? []).filter((service) => service.can_buy || isChosen(lines, service, true));

  const press = (wasChosen: boolean, service: OrderableService, isUnlock: boolean) => {
    const wanted = { service, isUnlock, isChosen: wasChosen };
    if (overlapping(lines, wanted).length) setAsked(wanted);
    else setLines(chooseLine(lines, wanted));
  };

  return {
    lines,
    press,
    newServices: split(newServices.content ?? []),
    unlockServices: split(unlockable),
    isLoading: newServices.isLoading || unlocks.isLoading,
    hasNoNew: newServices.hasFailed,
    hasNoUnlocks: unlocks.hasFailed && !held,
    reload: () => {
      newServices.reload();
      unlocks.reload();
    },
    /** A service that includes what is chosen already: the user is asked whether it shall take its place. */
    asked,
    included: asked ? overlapping(lines, asked) : [],
    answer: (isAccepted: boolean) => {
      if (isAccepted && asked) setLines(chooseLine(lines, asked));
      setAsked(undefined);
    },
  };
}
