import { useRef } from 'react';
import type { WebViewProps } from './types';

function parsed(address: unknown): URL | undefined {
  try {
    return new URL(String(address));
  } catch {
    return undefined;
  }
}

/** Answers whether an address is a return, and tells of the first one. The page shown first is none, wherever it lies. */
export function useReturn({ address: first, returnOrigins = [], onReturn }: WebViewProps): (to: unknown) => boolean {
  const hasReturned = useRef(false);

  return (to) => {
    const { origin, href } = parsed(to) ?? {};
    // Addresses without a server have the origin "null"
    if (!href || !origin || origin === 'null' || href === parsed(first)?.href) return false;
    if (!returnOrigins.some((allowed) => parsed(allowed)?.origin === origin)) return false;
    if (!hasReturned.current) {
      hasReturned.current = true;
      onReturn?.(String(to));
    }
    return true;
  };
}
