import './keys';
import { pressBack } from './listeners';

export { listenToBack as onBack } from './listeners';

const UPPER = 'tessaron';

/**
 * The client stands on a history entry of its own, so that Back arrives here before it leaves the page.
 * Browsers skip an entry that a page adds before it has been touched: it is added with the first press.
 */
function climb(): void {
  if (history.state !== UPPER) history.pushState(UPPER, '');
  fragment = location.hash;
}

/** Of the address above which the client stands, if it does. A page that is reloaded stays where it was. */
let fragment = history.state === UPPER ? location.hash : undefined;

function wentBack(): void {
  // Somebody who types another "#..." goes on, and not back
  if (history.state === UPPER || location.hash !== fragment) return;
  if (pressBack()) history.forward();
  else history.back();
}

/** Escape closes what floats, but no screen. While letters are being put together it is meant for them. */
function pressEscape(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.isComposing) pressBack(1);
}

window.addEventListener('click', climb, true);
window.addEventListener('popstate', wentBack);
// The library's text fields keep their keys to themselves
window.addEventListener('keydown', pressEscape, true);
