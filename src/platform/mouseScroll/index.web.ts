import { reducedMotion } from '../assistance';
import { ignoreNextClick } from './ignoreNextClick';

/** A press that moves less is a click. */
const SLACK = 5;
/** How long a row runs on at its last speed after it has been let go, in milliseconds. */
const RUN_ON = 180;

interface Drag {
  row: HTMLElement;
  startX: number;
  startY: number;
  startScroll: number;
  /** Of the latest move, and the row's speed then in pixels per millisecond. */
  x: number;
  time: number;
  speed: number;
  isMoving: boolean;
  /** Whether the row comes to rest at its slides only. */
  snaps: boolean;
}

let drag: Drag | undefined;

/** Rows on their way to a slide, which get their snapping back when they stand there. */
const settling = new Map<HTMLElement, ReturnType<typeof setTimeout>>();

function settle(row: HTMLElement): void {
  const end = setTimeout(() => {
    settling.delete(row);
    row.style.removeProperty('scroll-snap-type');
  }, 500);
  settling.set(row, end);
}

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth + 1 && /auto|scroll/.test(getComputedStyle(element).overflowX);

function rowAround(target: EventTarget | null): HTMLElement | undefined {
  let element = target instanceof Element ? target : null;
  while (element && !element.matches('input, textarea')) {
    if (element instanceof HTMLElement && scrollsSideways(element)) return element;
    element = element.parentElement;
  }
  return undefined;
}

function press(event: PointerEvent): void {
  const row = event.pointerType === 'mouse' && event.button === 0 ? rowAround(event.target) : undefined;
  drag = row && {
    row,
    startX: event.clientX,
    startY: event.clientY,
    startScroll: row.scrollLeft,
    x: event.clientX,
    time: event.timeStamp,
    speed: 0,
    isMoving: false,
    snaps: settling.has(row) || getComputedStyle(row).scrollSnapType !== 'none',
  };
}

function move(event: PointerEvent): void {
  if (!drag) return;
  const across = Math.abs(event.clientX - drag.startX);
  if (!drag.isMoving && across > SLACK && across > Math.abs(event.clientY - drag.startY)) {
    drag.isMoving = true;
    clearTimeout(settling.get(drag.row));
    drag.row.style.scrollSnapType = 'none';
  }
  if (!drag.isMoving) return;
  drag.row.scrollLeft = drag.startScroll + drag.startX - event.clientX;
  drag.speed = (drag.x - event.clientX) / Math.max(event.timeStamp - drag.time, 1);
  drag.x = event.clientX;
  drag.time = event.timeStamp;
}

function slideNearest(row: HTMLElement, scroll: number): number {
  const edge = row.getBoundingClientRect().left + (Number.parseFloat(getComputedStyle(row).scrollPaddingLeft) || 0);
  const slides = Array.from(row.firstElementChild?.children ?? [], (slide) => slide.getBoundingClientRect().left);
  const places = slides.map((left) => row.scrollLeft + left - edge);
  return places.reduce((best, place) => (Math.abs(place - scroll) < Math.abs(best - scroll) ? place : best), Infinity);
}

function letGo(event: PointerEvent): void {
  const { row, isMoving = false, snaps = false, speed = 0, time = 0 } = drag ?? {};
  drag = undefined;
  if (!row || !isMoving) return;
  ignoreNextClick();

  const isHeldStill = event.timeStamp - time > 60;
  const runOn = isHeldStill ? 0 : speed * RUN_ON;
  // From slide to slide it goes one at a time
  const furthest = snaps ? row.clientWidth / 2 : Infinity;
  const target = row.scrollLeft + Math.max(-furthest, Math.min(runOn, furthest));
  const left = snaps ? slideNearest(row, target) : target;
  row.scroll({ left, behavior: reducedMotion.isOn() ? 'instant' : 'smooth' });
  settle(row);
}

/** The browser would drag a picture along, or mark text. */
function keepRow(event: Event): void {
  if (drag) event.preventDefault();
}

/** Lets the mouse drag all rows that scroll sideways, as a finger does. */
export function letMouseScroll(): void {
  document.addEventListener('pointerdown', press);
  document.addEventListener('pointermove', move);
  document.addEventListener('pointerup', letGo);
  document.addEventListener('pointercancel', letGo);
  document.addEventListener('dragstart', keepRow);
  document.addEventListener('selectstart', keepRow);
}
