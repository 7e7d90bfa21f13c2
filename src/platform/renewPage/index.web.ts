/**
 * For code that can't be fetched. A page may stay open for weeks, and the scripts of a later version have other names:
 * then it is loaded anew. Tells whether it is.
 */
export async function renewPage(): Promise<boolean> {
  try {
    const reply = await fetch(location.pathname, { cache: 'no-store' });
    const newest = reply.ok ? await reply.text() : undefined;
    const own = [...document.querySelectorAll('link[rel=preload][as=script]')];
    if (newest === undefined || own.every((script) => newest.includes(script.getAttribute('href') ?? ''))) return false;
    location.reload();
    return true;
  } catch {
    return false;
  }
}
