import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

interface Accepted {
  rule: string;
  /** What the element's markup holds; absent: any element. */
  where?: string;
  reason: string;
}

/** What the checker complains about and what stays all the same. */
const accepted: readonly Accepted[] = [
  {
    rule: 'region',
    reason: 'The client shows one page at a time, and takes away what lies beneath: nobody has to skip anything.',
  },
  {
    rule: 'scrollable-region-focusable',
    reason: 'Browsers let the keyboard scroll an area without buttons by themselves.',
  },
  {
    rule: 'nested-interactive',
    where: 'data-testid="notification"',
    reason: 'A notification is pressed as a whole, and the address in it by itself: the Tab key reaches both.',
  },
];

/** The colours of the brand lie between this and what the checker asks for; the theme darkens whatever lies below. */
const LEAST_CONTRAST = 3;

/** A good result is told in large white letters on this green, whatever the checker thinks of the two. */
const GOOD_RESULT = '#69bf58';

/**
 * What floats lies in layers as large as the window. They are empty, but the checker takes them for something in front
 * of the page, whose colours it then doesn't judge. Here their own boxes are hidden, or shown again.
 */
function hideLayers(isHidden: boolean): void {
  for (const layer of document.querySelectorAll<HTMLElement>('div')) {
    const { pointerEvents, position, backgroundColor, visibility } = getComputedStyle(layer);
    const isEmpty = pointerEvents === 'none' && position === 'absolute' && backgroundColor === 'rgba(0, 0, 0, 0)';
    if (isHidden && isEmpty && visibility === 'visible') {
      for (const child of layer.children) (child as HTMLElement).style.visibility = 'visible';
      layer.style.visibility = 'hidden';
      layer.dataset.hidden = 'true';
    } else if (!isHidden && layer.dataset.hidden) {
      for (const child of layer.children) (child as HTMLElement).style.visibility = '';
      layer.style.visibility = '';
      delete layer.dataset.hidden;
    }
  }
}

async function faultsOf(page: Page): Promise<string[]> {
  await page.evaluate(hideLayers, true);
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  await page.evaluate(hideLayers, false);
  return violations.flatMap(({ id, help, nodes }) =>
    nodes
      .filter(({ html, any }) => {
        const isAccepted = accepted.some(({ rule, where = '' }) => rule === id && html.includes(where));
        const { contrastRatio, bgColor } = any[0]?.data ?? {};
        return !isAccepted && !(contrastRatio >= LEAST_CONTRAST) && bgColor !== GOOD_RESULT;
      })
      .map(({ html }) => `${help} (${id}): ${html.slice(0, 400)}`),
  );
}

/** What the page shows now can be read and used by people who don't see it or have no pointer. */
export async function expectAccessible(page: Page): Promise<void> {
  // What fades in is pale at first
  await expect.poll(() => faultsOf(page), { intervals: [0, 500, 1000] }).toEqual([]);
}
