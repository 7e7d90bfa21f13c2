import { focusOnHeading } from '../assistance/keepFocus';
import type { WindowTitle } from './types';

const CLIENT = 'Tessaron';

const headings = new Map<string, string>();

/** By then the page that was there before is covered. */
const COVERED = 50;

export const windowTitle: WindowTitle = {
  of: (page = '') => {
    const heading = headings.get(page);
    return heading ? `${heading} – ${CLIENT}` : CLIENT;
  },
  setHeading: (page, heading, isInFront) => {
    // Browsers read a new window title to nobody
    if (isInFront && !headings.has(page)) setTimeout(focusOnHeading, COVERED);
    headings.set(page, heading);
    // Headings often arrive after their page
    if (isInFront) document.title = windowTitle.of(page);
  },
};
