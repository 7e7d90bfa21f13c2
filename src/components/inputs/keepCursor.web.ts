import type { keepCursor as Phone } from './keepCursor';

/**
 * When a form drops or adds characters a browser moves the cursor to the end, and what is typed next would stand there.
 * What follows the cursor stays as it is, so the cursor keeps its distance from the end.
 */
export const keepCursor: typeof Phone = ({ target }) => {
  const field = target as unknown as HTMLInputElement;
  const typed = field.value;
  // Fields for e-mail addresses don't tell
  const fromEnd = typed.length - (field.selectionEnd ?? typed.length);
  if (!fromEnd) return;
  // React has put the form's value into the field by then
  queueMicrotask(() => {
    if (field.value === typed) return;
    const place = Math.max(field.value.length - fromEnd, 0);
    field.setSelectionRange(place, place);
  });
};
