import type { Face } from '../fonts/types';
import { whenSeen } from '../foreground/whenSeen';

const SHOWN_MS = 8000;
/** More would cover a small screen; the client lists all of them. */
const MOST = 3;

// Those of the theme, which stands above this layer
const white = '#fff';
const textBlack = '#242424';
const borderColorSecond = 'rgba(0,0,0,0.3)';
const [regular, bold]: Face[] = ['TessaronSans', 'TessaronSans-Medium'];

const button = 'all:unset;outline:revert;cursor:pointer';
/** A long message ends after this many lines: the screen behind it has the whole. */
const lines = (count: number) =>
  `display:-webkit-box;-webkit-box-orient:vertical;-webkit-line-clamp:${count};overflow:hidden;overflow-wrap:anywhere`;

const styles = {
  list: 'position:fixed;top:0;left:0;right:0;z-index:9999;padding:8px;display:grid;gap:8px;pointer-events:none',
  notice: `display:flex;align-items:start;pointer-events:auto;border-radius:16px;background:${white};color:${textBlack};box-shadow:0 2px 12px ${borderColorSecond};font:14px/20px "${regular}"`,
  words: `${button};flex:1;min-width:0;display:grid;gap:2px;padding:12px 0 12px 16px`,
  title: `font-family:"${bold}";${lines(1)}`,
  body: lines(2),
  close: `${button};width:44px;height:44px;text-align:center;font-size:20px;line-height:44px`,
};

let list: HTMLElement | undefined;

function make(name: string, style: string, text = ''): HTMLElement {
  const element = document.createElement(name);
  element.style.cssText = style;
  element.textContent = text;
  return element;
}

/** Browsers allow a page no notification without asking, and frames none at all: it shows at the top of the page. */
export function showNotice(
  { title, body }: { title?: string; body?: string },
  closeLabel: string,
  onTap: () => void,
): void {
  if (!list) {
    list = make('div', styles.list);
    list.setAttribute('role', 'status');
    document.body.append(list);
  }
  const notice = make('div', styles.notice);
  const words = make('button', styles.words);
  words.append(make('span', styles.title, title), make('span', styles.body, body));
  const close = make('button', styles.close, '×');
  close.setAttribute('aria-label', closeLabel);
  notice.append(words, close);
  list.prepend(notice);
  if (list.childElementCount > MOST) list.lastElementChild?.remove();
  close.onclick = () => notice.remove();
  words.onclick = () => {
    notice.remove();
    onTap();
  };
  notice.animate?.({ transform: ['translateY(-120%)', 'none'] }, { duration: 250, easing: 'ease-out' });
  whenSeen(() => setTimeout(() => notice.remove(), SHOWN_MS));
}

export function removeNotices(): void {
  list?.replaceChildren();
}
