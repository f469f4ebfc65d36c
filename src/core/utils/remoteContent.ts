import pickBy from 'lodash/pickBy';

import { isRecord } from '@/core/persistence/readRecord';

export type Attributes = Record<string, unknown>;

/** Content as anybody may write it: a text, or a tag, perhaps its attributes, and what it holds. */
export type ContentNode = string | [string, ...(Attributes | ContentNode)[]];

export interface ContentElement {
  tag: string;
  attributes: Attributes;
  children: ContentNode[];
}

/** A number is read as a text, and a list without a tag as what it holds. All else is passed over. */
function nodesOf(item: unknown): ContentNode[] {
  if (typeof item === 'string' || typeof item === 'number') return [String(item)];
  if (!Array.isArray(item)) return [];
  return typeof item[0] === 'string' ? [item as ContentNode] : item.flatMap(nodesOf);
}

/** Takes an element apart. Throws for what is none. */
export function readElement(node: unknown): ContentElement {
  if (!Array.isArray(node) || typeof node[0] !== 'string') {
    throw new Error('The content is neither a text nor an element');
  }
  const [tag, first, ...others] = node as [string, ...unknown[]];
  return isRecord(first)
    ? { tag, attributes: first, children: others.flatMap(nodesOf) }
    : { tag, attributes: {}, children: [first, ...others].flatMap(nodesOf) };
}

/** Browsers read a scheme in any case, and through blanks and control characters. */
export const isScriptAddress = (address: string): boolean =>
  /^(javascript|vbscript|data):/i.test([...address].filter((sign) => sign > ' ').join(''));

const isPicture = (address: string) => /^data:image\//i.test(address);

/** These mean something to React itself. */
const reserved = new Set(['children', 'dangerouslySetInnerHTML', 'key', 'ref']);

function isHarmless(value: unknown, name: string): boolean {
  if (reserved.has(name)) return false;
  // JSON holds no function: a handler that is one was made by the application.
  if (/^on[A-Z]/.test(name)) return typeof value === 'function';
  if (name === 'to' || name === 'href') return typeof value === 'string' && !isScriptAddress(value);
  if (name === 'src' && typeof value === 'string') return isPicture(value) || !isScriptAddress(value);
  return true;
}

/** What a component may be given of attributes that came from outside: nothing that would run. */
export const harmlessAttributes = (attributes: Attributes): Attributes => pickBy(attributes, isHarmless);

/** What these tags hold is code, and nothing to read. */
export const holdsCode = (tag: string): boolean => /^(script|style)$/i.test(tag);
