import { ignoreNextClick } from '../../platform/mouseScroll/ignoreNextClick';

/** A finger or a mouse that moves less has pressed something. */
const SLACK = 8;
const FURTHEST = 110;

interface Listeners {
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

/** Tells how far a scrolled area that stands at its top is pulled down. In browsers only. */
export function followPull(area: HTMLElement, { onPull, onRelease }: Listeners): () => void {
  let start: PointerEvent | undefined;
  let distance = 0;

  let atTop: boolean | undefined;

  // At the top the browser keeps the other directions for itself and leaves this one to us
  const shareDirections = () => {
    const isAtTop = area.scrollTop <= 0;
    if (isAtTop === atTop) return;
    atTop = isAtTop;
    setTimeout(() => {
      area.style.touchAction = isAtTop ? 'pan-x pan-down pinch-zoom' : '';
      // The browser now styles everything inside anew: here, and not together with the next picture of the page
      area.getClientRects();
    }, 0);
  };
  const press = (event: PointerEvent) => {
    start = area.scrollTop <= 0 && event.isPrimary && event.button === 0 ? event : undefined;
    distance = 0;
  };
  const move = (event: PointerEvent) => {
    if (!start) return;
    const down = event.clientY - start.clientY;
    const across = Math.abs(event.clientX - start.clientX);
    if (distance === 0 && (across > SLACK || down < -SLACK)) start = undefined;
    else if (distance > 0 || down > SLACK) {
      distance = Math.min(Math.max((down - SLACK) / 2, 1), FURTHEST);
      onPull(distance);
    }
  };
  const release = (event: PointerEvent) => {
    if (start && distance > 0) {
      if (event.pointerType === 'mouse') ignoreNextClick();
      onRelease(event.type === 'pointerup' ? distance : 0);
    }
    start = undefined;
  };
  const keepText = (event: Event) => start && event.preventDefault();

  shareDirections();
  area.addEventListener('scroll', shareDirections, { passive: true });
  area.addEventListener('pointerdown', press);
  area.addEventListener('selectstart', keepText);
  window.addEventListener('pointermove', move);
  window.addEventListener('pointerup', release);
  window.addEventListener('pointercancel', release);
  return () => {
    area.removeEventListener('scroll', shareDirections);
    area.removeEventListener('pointerdown', press);
    area.removeEventListener('selectstart', keepText);
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', release);
    window.removeEventListener('pointercancel', release);
  };
}
