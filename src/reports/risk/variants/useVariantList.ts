import { useState } from 'react';
import type { VariantGroup } from '../../../core/reports/variants';

/** What the list shows. */
export interface VariantChoice {
  title: string;
  group?: VariantGroup;
  /** How likely the allergy is that `group` names. */
  level?: number | null;
  /** Markup that stands in place of variants. */
  content?: string;
}

/** Which variants the list shows; it keeps them while one of them is read. */
export function useVariantList() {
  const [choice, setChoice] = useState<VariantChoice>();
  const [isOpen, setOpen] = useState(false);
  return {
    choice,
    isOpen,
    open: (chosen: VariantChoice) => {
      setChoice(chosen);
      setOpen(true);
    },
    close: () => setOpen(false),
  };
}
