import type { WindowTitle } from './types';

const CLIENT = 'Tessaron';

const headings = new Map<string, string>();

export const windowTitle: WindowTitle = {
  of: (page = '') => {
    const heading = headings.get(page);
    return heading ? `${heading} – ${CLIENT}` : CLIENT;
  },
  setHeading: (page, heading, isInFront) => {
    headings.set(page, heading);
    // Headings often arrive after their page
    if (isInFront) document.title = windowTitle.of(page);
  },
};
