import { decodeHTML } from 'entities/lib/decode.js';

export interface HtmlElement {
  name: string;
  /** Where a link leads. */
  href: string;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

const token = /<!--[^]*?-->|<(\/?)([a-z]\w*)([^>]*)>|[^<]+|</gi;
const address = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)')/i;
const neverHoldAnything = ['br', 'hr', 'img'];

function elementOf(name: string, attributes: string): HtmlElement {
  const [, double, single = ''] = address.exec(attributes) ?? [];
  return { name, href: decodeHTML(double ?? single), children: [] };
}

/**
 * Reads a text that was written in HTML. Its lines break where the screen ends, not where they were typed, and what
 * was never closed ends with what holds it.
 */
export function parseHtml(html: string): HtmlNode[] {
  const root = elementOf('', '');
  let open = [root];
  const add = (node: HtmlNode) => (open.at(-1) ?? root).children.push(node);

  for (const [text, isEnd, tag = '', attributes = ''] of html.replace(/[ \t\r\n]+/g, ' ').matchAll(token)) {
    const name = tag.toLowerCase();
    if (!name) {
      if (!text.startsWith('<!--')) add(decodeHTML(text));
    } else if (isEnd) {
      const place = open.map((element) => element.name).lastIndexOf(name);
      if (place > 0) open = open.slice(0, place);
    } else {
      const element = elementOf(name, attributes);
      add(element);
      if (!neverHoldAnything.includes(name)) open.push(element);
    }
  }
  return root.children;
}
