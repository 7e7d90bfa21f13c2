let known: { offset: number; name: string } | undefined;

/** Asking the system takes a slow phone a tenth of a second: only a change of the clock's offset is worth it. */
export function timeZone(): string {
  const offset = new Date().getTimezoneOffset();
  if (known?.offset === offset) return known.name;
  try {
    known = { offset, name: Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC' };
  } catch {
    known = { offset, name: 'UTC' };
  }
  return known.name;
}
