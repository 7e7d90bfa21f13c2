/** For browsers: at once, or when somebody comes back to the page, which may lie in another tab. */
export function whenSeen(run: () => void): void {
  if (document.hidden) document.addEventListener('visibilitychange', () => whenSeen(run), { once: true });
  else run();
}
