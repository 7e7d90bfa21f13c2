/** Milliseconds for which the splash's picture has been seen: on phones it comes with the screen that asks. */
export function pictureAge(): number {
  return 0;
}
