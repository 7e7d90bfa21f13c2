import { useEffect, useState } from 'react';
import { useShopCategories, useShopItems } from '../core/shop/loads';

/** Milliseconds: the home page has its own data by then. */
const LATER = 2000;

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
  useEffect(() => {
    const timer = setTimeout(() => setTime(true), LATER);
    return () => clearTimeout(timer);
  }, []);
  return isTime && <Front onEnd={() => setTime(false)} />;
}
