export interface HtmlElement {
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
}
export type HtmlNode = string | HtmlElement;

/** What they hold isn't text. */
export const NOT_READ = new Set([
  'script',
  'style',
  'title',
  'template',
  'noscript',
  'iframe',
  'object',
  'svg',
  'math',
]);

/** Fixed shapes that hold nothing. Authors leave them open, too: then what follows isn't theirs. */
export const OWN_ELEMENTS: ReadonlySet<string> = new Set(['diot', 'margin', 'margin8']);
