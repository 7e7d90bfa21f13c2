import { html } from 'hono/html';
import type { Call } from './http';
import type { Language } from './words';

type Markup = ReturnType<typeof html>;

/** A page of the web site. It has the client's letters and measures, since the client shows it within its own pages. */
export const webPage = (c: Call, language: Language, title: string, looks: Markup, body: Markup) =>
  c.html(html`<!doctype html><html lang="${language}"><meta charset="utf-8" /><meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      @font-face { font-family: Tessaron; src: url(/site/fonts/TessaronSans.woff2) }
      @font-face { font-family: Tessaron; src: url(/site/fonts/TessaronSans-Bold.woff2); font-weight: 600 }
      body { font: 16px/24px Tessaron, sans-serif; margin: 0; padding: 8px 5% 40px; color: #242424; overflow-wrap: anywhere }
      ${looks}
    </style>
    ${body}</html>`);
