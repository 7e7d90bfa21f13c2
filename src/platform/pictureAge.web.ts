/** Milliseconds for which the splash's picture has been seen: the page shows it before any script runs. */
export function pictureAge(): number {
  const [paint] = performance.getEntriesByName('first-contentful-paint');
  return paint ? performance.now() - paint.startTime : 0;
}
