import './keys';
import { pressBack } from './listeners';

export { listenToBack as onBack } from './listeners';

/** On a slow phone the next presses of Back may come before the first one has been answered. */
const MOST = 3;

/** How many entries of the client's own lie below this one, itself included. */
const heightOf = (state: unknown): number => (typeof state === 'number' ? state : 0);
let height = heightOf(history.state);

/** Of the address above which the client stands, if it does. A page that is reloaded stays where it was. */
let fragment = height ? location.hash : undefined;

/**
 * The client stands on history entries of its own, so that Back arrives here before it leaves the page.
 * Browsers skip an entry on which nobody has touched the page: each press adds one.
 */
function climb(): void {
  height = Math.min(heightOf(history.state) + 1, MOST);
  if (history.state !== height) history.pushState(height, '');
  fragment = location.hash;
}

let isLeaving = false;

function moved({ state }: PopStateEvent): void {
  const former = height;
  // Somebody who types another "#..." goes on, and not back
  if (!heightOf(state) && location.hash !== fragment) return;
  height = heightOf(state);
  if (height >= former) return;
  if (!isLeaving && pressBack()) {
    history.forward();
    return;
  }
  // First to the page's own entry: if there is none before it, the next press leaves the browser
  isLeaving = height > 0;
  history.go(-height || -1);
}

/** Escape closes what floats, but no screen. While letters are being put together it is meant for them. */
function pressEscape(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.isComposing) pressBack(1);
}

window.addEventListener('click', climb, true);
window.addEventListener('popstate', moved);
// The library's text fields keep their keys to themselves
window.addEventListener('keydown', pressEscape, true);
