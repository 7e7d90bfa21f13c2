import { useEffect, useEffectEvent } from 'react';
import { draftDropped, draftKept } from '../../core/store/draftsSlice';
import { useAppDispatch } from '../../core/store/hooks';
import { getState } from '../../core/store/storeAccess';
import { isSameContent } from './isSameContent';

interface Fields<Values> {
  values: Values;
  setFieldValue: (field: string, value: unknown) => void;
}

/**
 * Keeps what differs from `initial` should the phone end the client: the next time the page has it again. Who leaves the
 * page gives it up. The returned function drops it when it has been sent.
 */
export function useDraft<Values extends object>(name: string, fields: Fields<Values>, initial: Values): () => void {
  const dispatch = useAppDispatch();
  const fill = useEffectEvent((draft: object) => {
    for (const [field, value] of Object.entries(draft)) fields.setFieldValue(field, value);
  });
  useEffect(() => {
    const draft = getState().drafts[name];
    if (draft) fill(draft);
    return () => void dispatch(draftDropped(name));
  }, [name, dispatch]);

  const typed = Object.entries(fields.values).filter(
    ([field, value]) => !isSameContent(value, initial[field as keyof Values]),
  );
  const text = JSON.stringify(Object.fromEntries(typed));
  useEffect(() => {
    dispatch(text === '{}' ? draftDropped(name) : draftKept({ name, content: JSON.parse(text) }));
  }, [name, text, dispatch]);

  return () => void dispatch(draftDropped(name));
}
