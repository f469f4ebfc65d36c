/** Markup as nested lists: a text, or an element's tag, its attributes and what it holds. */
export type JsonML = string | [tag: string, attributes: Record<string, unknown>, ...children: JsonML[]];
