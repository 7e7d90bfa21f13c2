/**
 * All sizes follow the window, which is a phone's: in a wider one, and in one as low as a phone turned sideways or a
 * window that somebody has enlarged, the client runs in a phone-sized frame. The outer page runs nothing of the client.
 */
const PHONE = { width: 390, height: 844, leastHeight: 640 };

const frameLooks = `
  body { margin: 0; height: 100vh; overflow: auto; display: flex; align-items: safe center; justify-content: safe center; background: #eef2f7 }
  iframe { border: 0; flex: none; height: clamp(${PHONE.leastHeight}px, 100vh, ${PHONE.height}px); background: #fff }
  @media (min-width: ${PHONE.width + 1}px) { iframe { border-radius: 28px; box-shadow: 0 12px 48px rgba(25, 58, 118, .18) } }`;

function showInPhoneFrame(): void {
  const frame = document.createElement('iframe');
  frame.title = document.title;
  frame.src = location.href;
  frame.allow = 'clipboard-read; clipboard-write; camera';
  // As wide as when the client measures it: what is enlarged later can be scrolled to
  frame.style.width = `${Math.min(PHONE.width, window.innerWidth)}px`;
  frame.addEventListener('load', () => followTitle(frame));
  addLooks(frameLooks);
  document.body.replaceChildren(frame);
}

/** The window is called like the page in the frame, in the same language. */
function followTitle({ contentDocument: page }: HTMLIFrameElement): void {
  if (!page) return;
  const follow = new MutationObserver(() => {
    document.title = page.title;
    document.documentElement.lang = page.documentElement.lang;
  });
  follow.observe(page.head, { subtree: true, childList: true });
  follow.observe(page.documentElement, { attributeFilter: ['lang'] });
}

/** Safari zooms in on fields with small letters, and stays there. Fingers can still zoom. */
function keepSize(): void {
  if (!/iPhone|iPad|Macintosh/.test(navigator.userAgent)) return;
  const page = document.querySelector('meta[name="viewport"]');
  page?.setAttribute('content', 'width=device-width, initial-scale=1, maximum-scale=1');
}

const BUTTONS = 'button, a, [role="radio"], [role="checkbox"], [role="switch"], [role="tab"]';

/** The second of two quick clicks on a button would mark the words of the page, or of the one that has just opened. */
function leaveWordsUnmarked(): void {
  let isOnButton = false;
  document.addEventListener('mousedown', (event) => {
    if (event.detail > 1 && isOnButton) event.preventDefault();
    else isOnButton = event.target instanceof Element && event.target.closest(BUTTONS) !== null;
  });
}

/**
 * Scroll bars would take room from pages whose sizes follow the window. And who reads in colours of their own, white on
 * black as a rule, sees signs and what is chosen in these, too; signs that keep their colour stand out by an edge.
 */
const clientLooks = `
  * { scrollbar-width: none }
  @media (forced-colors: active) {
    feFlood { flood-color: CanvasText }
    button [style*="background-image"], button svg { filter: drop-shadow(0 0 .5px CanvasText) }
    [aria-checked=true], [aria-selected=true] { border-color: Highlight !important }
  }`;

function addLooks(rules: string): void {
  const style = document.createElement('style');
  style.textContent = rules;
  document.head.append(style);
}

/** Screen readers choose their voice by it, and Chinese texts their letters. */
function nameLanguage(): void {
  const texts: typeof import('./src/foundation/texts/i18n') = require('./src/foundation/texts/i18n');
  texts.onLanguageChange(() => {
    const language = texts.currentLanguage();
    document.documentElement.lang = language === texts.Language.UN ? texts.Language.EN : language;
  });
}

keepSize();
if (window.self === window.top && (window.innerWidth > 500 || window.innerHeight < 420)) showInPhoneFrame();
else {
  require('./index.ts');
  nameLanguage();
  leaveWordsUnmarked();
  addLooks(clientLooks);
}
