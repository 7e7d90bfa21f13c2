import type { OnKeyboardHeight } from './types';

/** Phone browsers lay the keyboard over the page and only shrink the part of it that can be seen. */
export const onKeyboardHeight: OnKeyboardHeight = (listener) => {
  const visible = window.visualViewport;
  if (!visible) return () => undefined;
  const tell = () => {
    // Zooming in shrinks that part too
    const isZoomed = visible.scale > 1.01;
    listener(isZoomed ? 0 : Math.max(0, Math.round(window.innerHeight - visible.height - visible.offsetTop)));
  };
  visible.addEventListener('resize', tell);
  visible.addEventListener('scroll', tell);
  return () => {
    visible.removeEventListener('resize', tell);
    visible.removeEventListener('scroll', tell);
  };
};
