/**
 * All sizes follow the window, which is a phone's: in a wider one the client runs in a phone-sized frame.
 * The outer page runs nothing of the client.
 */
const PHONE = { width: 390, height: 844 };

function showInPhoneFrame(): void {
  const frame = document.createElement('iframe');
  frame.title = document.title;
  frame.src = location.href;
  frame.allow = 'clipboard-read; clipboard-write; camera';
  frame.style.cssText = `border:0;border-radius:28px;background:#fff;box-shadow:0 12px 48px rgba(25,58,118,.18);width:${PHONE.width}px;height:min(${PHONE.height}px,100vh)`;
  document.body.style.cssText =
    'margin:0;min-height:100vh;display:flex;align-items:center;justify-content:center;background:#eef2f7';
  document.body.replaceChildren(frame);
}

/** Safari zooms in on fields with small letters, and stays there. Fingers can still zoom. */
function keepSize(): void {
  if (!/iPhone|iPad|Macintosh/.test(navigator.userAgent)) return;
  const page = document.querySelector('meta[name="viewport"]');
  page?.setAttribute('content', 'width=device-width, initial-scale=1, maximum-scale=1');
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
if (window.self === window.top && window.innerWidth > 500) showInPhoneFrame();
else {
  require('./index.ts');
  nameLanguage();
}
