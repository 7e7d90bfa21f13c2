let at = 0;

/** The service may tell something else by now, and nobody knows what: a write has had no answer, or a message has come. */
export function noteChange(): void {
  at = Date.now();
}

export const lastChange = (): number => at;
