import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

type AnyStyle = ViewStyle | TextStyle | ImageStyle;

/**
 * A table whose styles are registered when they are first read. Registering all 1,400 at once would hold up
 * a slow phone's first screen by a fifth of a second.
 */
export function lazyStyles<Table extends object>(
  styleOf: (name: string) => AnyStyle | undefined,
  others?: object,
): Readonly<Table> {
  const entries: Record<string, unknown> = { ...others };
  return new Proxy(entries as Table, {
    get: (_, name) => {
      if (typeof name !== 'string') return undefined;
      if (!Object.hasOwn(entries, name)) {
        const style = styleOf(name);
        entries[name] = style && StyleSheet.create({ style }).style;
      }
      return entries[name];
    },
  });
}

/** The same for a table that is written out in full; `others` stand beside its styles as they are. */
export function lazyTable<const Table extends Record<string, AnyStyle>, Others extends object = object>(
  table: Table,
  others?: Others,
): Readonly<Table & Others> {
  return lazyStyles((name) => (Object.hasOwn(table, name) ? table[name] : undefined), others);
}
