/* What a user has entered and not saved is gone when the session ends by itself. The sign-in page then says so. */

const held = new Set<object>();
let isLost = false;

/** A form with changes; the returned function ends it. */
export function holdInput(): () => void {
  const form = {};
  held.add(form);
  return () => void held.delete(form);
}

/** The session is over: whatever is held goes with it. */
export function loseInput(): void {
  isLost = held.size > 0;
}

/** Whether something was lost, told once. */
export function takeLostInput(): boolean {
  const wasLost = isLost;
  isLost = false;
  return wasLost;
}
