import { useEffect, useState } from 'react';
import { useShopCategories, useShopItems } from '../core/shop/loads';
import { whenCalm } from '../foundation/calm';

function Front({ onEnd }: { onEnd: () => void }) {
  const { content, hasFailed } = useShopCategories();
  const [opening] = content ?? [];
  const { isLoading } = useShopItems(opening?.id, true);
  const hasEnded = hasFailed || (opening ? !isLoading : content !== undefined);
  useEffect(() => {
    if (hasEnded) onEnd();
  }, [hasEnded, onEnd]);
  return null;
}

/** Fetches once what the shop shows first, before it is opened. */
export default function ShopAhead() {
  const [isTime, setTime] = useState(false);
  useEffect(() => whenCalm(() => setTime(true)), []);
  return isTime && <Front onEnd={() => setTime(false)} />;
}
