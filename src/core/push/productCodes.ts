/** Product codes come as a list or, in messages and links, as its JSON text; undefined when it can't be read. */
export function productCodes(codes: unknown = []): unknown[] | undefined {
  try {
    const list: unknown = typeof codes === 'string' ? JSON.parse(codes) : codes;
    return Array.isArray(list) ? list.filter((code) => code !== null) : undefined;
  } catch {
    return undefined;
  }
}
