/** Colours what stands between "***" and "***" on one line. */
export const emphasised = (text: string | undefined, colour: string): string =>
  (text ?? '').replace(/\*\*\*(.+?)\*\*\*/g, `<span style="color:${colour}">$1</span>`);
