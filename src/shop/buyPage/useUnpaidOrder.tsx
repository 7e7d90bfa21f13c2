import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import PopupServicePendingOrder from '../../cart/cartNotices/PopupServicePendingOrder';
import { useOnReturn } from '../../core/navigation/useOnReturn';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import * as shopByPerson from '../../core/shop/byPerson';
import type { Id } from '../../foundation/id';
import { showFullModal } from '../../foundation/popup';

/** The unpaid order that holds an item for a person. The user is told, and may order anew. */
export function useUnpaidOrder(item: Id | undefined, person: Id | undefined) {
  const isKnown = item !== undefined && person !== undefined;
  const { content, reload } = useLoaded(
    [item, person],
    // An empty answer tells that there is none any more
    async () => (isKnown ? (bodyOf(await shopByPerson.pendingPaymentRequest(item, person)) ?? {}) : undefined),
    isKnown,
  );
  // It may have been paid or cancelled elsewhere
  useOnReturn(reload);
  const [forgotten, setForgotten] = useState<Id>();
  const found = content?.id;

  // Told once, when the page is in front
  const isInFront = useIsFocused();
  const [told, setTold] = useState<Id>();
  useEffect(() => {
    if (found === undefined || found === told || !isInFront) return;
    setTold(found);
    showFullModal(<PopupServicePendingOrder id={found} />);
  }, [found, told, isInFront]);

  return {
    paymentId: found === forgotten ? undefined : found,
    /** It has been cancelled, or the item has been ordered anew. */
    forget: () => setForgotten(found),
    reload,
  };
}
