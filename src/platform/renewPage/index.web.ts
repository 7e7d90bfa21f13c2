const scriptsOf = (page: Document) =>
  [...page.querySelectorAll('link[rel=preload][as=script]')].map((link) => link.getAttribute('href'));

/**
 * For code that can't be fetched. A page may stay open for weeks, and the scripts of a later version have other names:
 * then it is loaded anew. Tells whether it is.
 */
export async function renewPage(): Promise<boolean> {
  try {
    const reply = await fetch(location.pathname, { cache: 'no-store' });
    if (!reply.ok) return false;
    const newest = new DOMParser().parseFromString(await reply.text(), 'text/html');
    // This page has named further ones since, as they were needed
    const known = new Set(scriptsOf(document));
    if (scriptsOf(newest).every((script) => known.has(script))) return false;
    location.reload();
    return true;
  } catch {
    return false;
  }
}
