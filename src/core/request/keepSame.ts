type Members = Record<string, unknown>;

const isPlain = (value: unknown): value is Members =>
  Array.isArray(value) || (typeof value === 'object' && value !== null && value.constructor === Object);

function compare(former: unknown, next: unknown): { kept: unknown; isSame: boolean } {
  if (Object.is(former, next)) return { kept: next, isSame: true };
  if (!isPlain(former) || !isPlain(next) || Array.isArray(former) !== Array.isArray(next)) {
    return { kept: next, isSame: false };
  }
  const names = Object.keys(next);
  const kept = (Array.isArray(next) ? [] : {}) as Members;
  for (const name of names) kept[name] = keepSame(former[name], next[name]);
  const isSame =
    names.length === Object.keys(former).length &&
    names.every((name) => Object.hasOwn(former, name) && kept[name] === former[name]);
  return { kept, isSame };
}

/**
 * A later answer, in which all parts that haven't changed are those of the former one: rows that are drawn already
 * needn't be drawn anew. Mostly nothing has changed when something is asked for once more.
 */
export const keepParts = <T>(former: unknown, next: T): T => compare(former, next).kept as T;

/** The same, but the former one itself where nothing has changed at all. */
export function keepSame<T>(former: unknown, next: T): T {
  const { kept, isSame } = compare(former, next);
  return (isSame ? former : kept) as T;
}
