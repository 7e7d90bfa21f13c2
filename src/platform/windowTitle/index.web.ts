import type { HostInstance } from 'react-native';
import { focusOn } from '../assistance/focusOn';
import type { WindowTitle } from './types';

const CLIENT = 'Tessaron';

const headings = new Map<string, string>();

/** By then the page that was there before is covered. */
const COVERED = 50;

/** Browsers read a new window title to nobody: a page that opens says what it is by the focus, if nothing else has it. */
function sayHeading(): void {
  setTimeout(() => {
    if (document.activeElement && document.activeElement !== document.body) return;
    const heading = [...document.querySelectorAll('h1')].find((element) => !element.closest('[inert]'));
    if (heading) focusOn(heading as unknown as HostInstance);
  }, COVERED);
}

export const windowTitle: WindowTitle = {
  of: (page = '') => {
    const heading = headings.get(page);
    return heading ? `${heading} – ${CLIENT}` : CLIENT;
  },
  setHeading: (page, heading, isInFront) => {
    if (isInFront && !headings.has(page)) sayHeading();
    headings.set(page, heading);
    // Headings often arrive after their page
    if (isInFront) document.title = windowTitle.of(page);
  },
};
