let region: HTMLElement | undefined;
let silence: ReturnType<typeof setTimeout> | undefined;

/** By then it has been read, and would only be the last text of every page. */
const SPOKEN = 5000;

/** Browsers speak only what changes in a region that was there before. */
function spokenRegion(): HTMLElement {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  element.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(element);
  return element;
}

/** Lets a screen reader say something that nobody has moved to. */
export function announce(text: string): void {
  const spoken = region ?? spokenRegion();
  region = spoken;
  spoken.textContent = '';
  clearTimeout(silence);
  setTimeout(() => {
    spoken.textContent = text;
  }, 50);
  silence = setTimeout(() => {
    spoken.textContent = '';
  }, SPOKEN);
}
