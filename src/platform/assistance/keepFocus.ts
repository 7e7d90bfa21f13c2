import type { HostInstance } from 'react-native';
import { focusOn } from './focusOn';

/* For browsers: a focus that is nowhere tells nobody where they are, and the Tab key would start at the top again. */

const isNowhere = () => !document.activeElement || document.activeElement === document.body;

const focusOnElement = (element: Element | undefined) => element && focusOn(element as unknown as HostInstance);

/** What isn't drawn takes no focus, and says nothing about it. */
const isInFront = (element: Element) =>
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility !== 'hidden' &&
  !element.closest('[inert]');

const headingInFront = () => [...document.querySelectorAll('h1')].find(isInFront);

const LOOK_EVERY = 100;
/** By then a page that was sent or loaded first has closed, or has got its heading, too. */
const LAST_LOOK = 5000;

let looks: ReturnType<typeof setInterval> | undefined;
const stopLooking = () => {
  clearInterval(looks);
  looks = undefined;
};

/** For a while, whenever the focus is nowhere, gives it to what `find` finds. */
function keepFocus(find: () => Element | undefined): void {
  stopLooking();
  const end = Date.now() + LAST_LOOK;
  looks = setInterval(() => {
    if (Date.now() > end) stopLooking();
    if (isNowhere()) focusOnElement(find());
  }, LOOK_EVERY);
}

/** The page in front says what it is, if nothing else has the focus. */
export function focusOnHeading(): void {
  if (!looks) keepFocus(headingInFront);
}

/**
 * What a press takes away takes the focus along, at once or with its page: it goes to the nearest thing around it that
 * is still there, or to the heading of the page that is there now.
 */
export function keepFocusAround(pressed: HTMLElement): void {
  const around: HTMLElement[] = [];
  for (let element = pressed.parentElement; element; element = element.parentElement) around.push(element);
  keepFocus(() => {
    const left = around.find(isInFront);
    // What fills the window is no place on a page: its heading may be still to come
    return left && left.clientHeight < window.innerHeight && !left.querySelector('h1') ? left : headingInFront();
  });
}

// Whoever points or scrolls has seen the page
for (const event of ['pointerdown', 'wheel'])
  window.addEventListener(event, stopLooking, { capture: true, passive: true });
