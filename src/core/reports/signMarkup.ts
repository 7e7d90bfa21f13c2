const SHAPES = /<(\/?)(path|g|circle|rect|ellipse|polygon)((?:\s+[\w:-]+\s*=\s*(?:"[^"<>]*"|'[^'<>]*'))*)\s*(\/?)>/g;
/** Attributes that could name an address. */
const ADDRESSES =
  /\s+(?:[\w-]+:)?(?:href|src|style|on\w+)\s*=\s*(?:"[^"]*"|'[^']*')|\s+[\w:-]+\s*=\s*(?:"[^"]*url\([^"]*"|'[^']*url\([^']*')/gi;

/** The shapes of a sign from a template, and nothing else: other markup could ask foreign addresses. */
export const signMarkup = (markup: unknown): string =>
  typeof markup === 'string'
    ? [...markup.matchAll(SHAPES)]
        .map(([, close, name, attributes = '', end]) => `<${close}${name}${attributes.replace(ADDRESSES, '')}${end}>`)
        .join('')
    : '';
