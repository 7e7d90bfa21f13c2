import type { ListenForLinks } from './types';

/** In a wide window the client is a frame of a page that has the same address. */
function ownPages(): Window[] {
  try {
    return window.parent.location.href === window.location.href ? [window.parent, window] : [window];
  } catch {
    // A frame in someone else's page
    return [window];
  }
}

/** A link leaves the page's address at once: it may hold a token, and a reload must not open it again. */
export const listenForLinks: ListenForLinks = (open) => {
  if (!open(window.location.href)) return;
  for (const { history, location } of ownPages()) history.replaceState(history.state, '', location.pathname);
};
