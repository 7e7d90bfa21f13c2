/** Links arrive with and without their scheme. */
export const urlFormat = (address: string): string => (address.startsWith('http') ? address : `https://${address}`);

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    // Payment gateways send texts such as "50%" as they are
    return text;
  }
}

/** The query of an address; a name that comes more than once holds a list. */
export function parse_query_string(address: string): Record<string, string | string[]> {
  const found: Record<string, string | string[]> = Object.create(null);
  const start = address.indexOf('?');
  const query = start < 0 ? '' : (address.slice(start + 1).split(/[?#]/, 1)[0] ?? '');
  for (const pair of query.split('&').filter(Boolean)) {
    const [name = '', ...rest] = pair.split('=');
    const key = decode(name);
    const value = decode(rest.join('='));
    const former = found[key];
    if (Array.isArray(former)) former.push(value);
    else found[key] = former === undefined ? value : [former, value];
  }
  return found;
}
