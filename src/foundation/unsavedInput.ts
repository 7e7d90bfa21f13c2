/* What a user has entered and not saved is gone when the session ends by itself. The sign-in page then says so. */

const held = new Set<object>();
let word: 'session_ended' | 'session_ended_unsaved' | undefined;

/** A form with changes; the returned function ends it. */
export function holdInput(): () => void {
  const form = {};
  held.add(form);
  return () => void held.delete(form);
}

/** The session has ended by itself: whatever is held goes with it. */
export function explainEnd(): void {
  word = held.size ? 'session_ended_unsaved' : 'session_ended';
}

/** Why the sign-in page is there, told once; nothing if the user has asked for it. */
export function takeExplanation(): typeof word {
  const taken = word;
  word = undefined;
  return taken;
}
