import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';

const SHOWN_MS = 8000;
/** More would cover a small screen; the client lists all of them. */
const MOST = 3;

const styles = {
  list: 'position:fixed;top:0;left:0;right:0;z-index:9999;padding:8px;display:grid;gap:8px;pointer-events:none',
  notice: `all:unset;outline:revert;box-sizing:border-box;pointer-events:auto;cursor:pointer;display:grid;gap:2px;padding:12px 16px;border-radius:16px;background:${Colors.white};color:${Colors.textBlack};box-shadow:0 2px 12px ${Colors.borderColorSecond};font:14px/20px "${Fonts.REGULAR_FONT}"`,
  title: `font-family:"${Fonts.SEMI_BOLD_FONT}"`,
};

let list: HTMLElement | undefined;

function make(name: string, style: string, text = ''): HTMLElement {
  const element = document.createElement(name);
  element.style.cssText = style;
  element.textContent = text;
  return element;
}

/** The page may lie in another tab when a message comes. */
function whenSeen(run: () => void): void {
  if (document.hidden) document.addEventListener('visibilitychange', () => whenSeen(run), { once: true });
  else run();
}

/** Browsers allow a page no notification without asking, and frames none at all: it shows at the top of the page. */
export function showNotice({ title, body }: { title?: string; body?: string }, onTap: () => void): void {
  if (!list) {
    list = make('div', styles.list);
    list.setAttribute('role', 'status');
    document.body.append(list);
  }
  const notice = make('button', styles.notice);
  notice.append(make('span', styles.title, title), make('span', '', body));
  list.prepend(notice);
  if (list.childElementCount > MOST) list.lastElementChild?.remove();
  notice.onclick = () => {
    notice.remove();
    onTap();
  };
  notice.animate?.({ transform: ['translateY(-120%)', 'none'] }, { duration: 250, easing: 'ease-out' });
  whenSeen(() => setTimeout(() => notice.remove(), SHOWN_MS));
}

export function removeNotices(): void {
  list?.replaceChildren();
}
