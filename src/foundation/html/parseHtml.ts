import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
}
export type HtmlNode = string | HtmlElement;

const NOT_READ = new Set(['script', 'style', 'title', 'template', 'noscript', 'iframe', 'object', 'svg', 'math']);

/** Fixed shapes that hold nothing. Authors leave them open, too: then what follows isn't theirs. */
export const OWN_ELEMENTS: ReadonlySet<string> = new Set(['diot', 'margin', 'margin8']);

/** Reads markup as a browser would, missing and crossed end tags included. Nothing in it is ever run. */
export function parseHtml(html: string): HtmlNode[] {
  // Many of the service's texts have none
  if (!/[<&]/.test(html)) return html ? [html] : [];
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const innermost = () => open.at(-1) ?? root;

  const parser = new Parser(
    {
      onopentag: (tag, attributes) => {
        const element = { tag, attributes, children: [] };
        innermost().children.push(element);
        open.push(element);
      },
      ontext: (text) => {
        const { children } = innermost();
        const last = children.at(-1);
        if (typeof last === 'string') children[children.length - 1] = last + text;
        else children.push(text);
      },
      onclosetag: (tag, isImplied) => {
        const closed = open.pop();
        if (!closed) return;
        if (NOT_READ.has(tag)) innermost().children.pop();
        if (!OWN_ELEMENTS.has(tag)) return;
        if (isImplied) innermost().children.push(...closed.children);
        closed.children = [];
      },
    },
    { recognizeSelfClosing: true },
  );
  parser.end(html);
  return root.children;
}

/** The words alone. */
export const textOf = (nodes: readonly HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : textOf(node.children))).join('');

/** The words of a text with markup, its character entities included, for places that show plain text. */
export const plainText = (html: string | number | null | undefined): string => textOf(parseHtml(String(html ?? '')));
