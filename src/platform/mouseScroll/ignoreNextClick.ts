/** A mouse that has dragged something clicks where it is let go: nobody means that. */
export function ignoreNextClick(): void {
  const ignore = (event: MouseEvent) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', ignore, { capture: true, once: true });
  // Let go outside of what was pressed, it doesn't click at all
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), 0);
}
