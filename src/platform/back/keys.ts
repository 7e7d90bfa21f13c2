import { keepFocusAround } from '../assistance/keepFocus';

/** The library presses nothing but buttons by the space bar; people expect it of these, too. */
const CHOICES = new Set(['radio', 'checkbox', 'switch', 'tab']);

function pressBySpace(event: KeyboardEvent, target: HTMLElement): void {
  if (event.key !== ' ' || !CHOICES.has(target.getAttribute('role') ?? '')) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

/** What belongs together, and is walked through by arrows. */
const GROUPS = { radiogroup: '[role=radio]', tablist: '[role=tab]', toolbar: 'button' };
const ALL_GROUPS = Object.keys(GROUPS)
  .map((role) => `[role=${role}]`)
  .join();

const STEPS: Record<string, { by: 1 | -1; isUpright: boolean }> = {
  ArrowLeft: { by: -1, isUpright: false },
  ArrowRight: { by: 1, isUpright: false },
  ArrowUp: { by: -1, isUpright: true },
  ArrowDown: { by: 1, isUpright: true },
};

/**
 * Arrows move the focus within a group and choose nothing: many choices close their page. In a group of several columns,
 * as the days of a month are, up and down lead to the row above and below.
 */
function walkByArrow(event: KeyboardEvent, target: HTMLElement): void {
  const step = STEPS[event.key];
  const group = step && target.closest<HTMLElement>(ALL_GROUPS);
  if (!group || event.altKey || event.ctrlKey || event.metaKey) return;
  const kind = GROUPS[group.getAttribute('role') as keyof typeof GROUPS];
  const items = [...group.querySelectorAll<HTMLElement>(kind)].filter(
    (item) => item.getAttribute('aria-disabled') !== 'true',
  );
  const place = items.indexOf(target);
  if (place < 0) return;
  event.preventDefault();
  const ahead = step.by > 0 ? items.slice(place + 1) : items.slice(0, place).reverse();
  const { left, top } = target.getBoundingClientRect();
  const isLine = items.every((item) => Math.abs(item.getBoundingClientRect().top - top) < 1);
  const isBeyond = (item: HTMLElement) => {
    const other = item.getBoundingClientRect();
    return Math.abs(other.left - left) < 1 && Math.abs(other.top - top) >= 1;
  };
  (step.isUpright && !isLine ? ahead.find(isBeyond) : ahead[0])?.focus();
}

const whenPressed = (act: (event: KeyboardEvent, target: HTMLElement) => void) => (event: KeyboardEvent) => {
  if (event.target instanceof HTMLElement) act(event, event.target);
};

window.addEventListener('keydown', whenPressed(pressBySpace));
window.addEventListener('keydown', whenPressed(walkByArrow));
// The library's buttons keep their keys to themselves
window.addEventListener(
  'keydown',
  whenPressed(({ key }, target) => {
    if (key === 'Enter' || key === ' ') keepFocusAround(target);
  }),
  true,
);
