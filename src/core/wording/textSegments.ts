export interface TextSegment {
  /** Plain, bold, or a link. */
  type: 'text' | 'b' | 'l';
  text: string;
}

const pair = /<\s*([bl])\s*>(.*?)<\s*\/\s*\1\s*>/g;

/** Cuts a text where it marks words as bold (`<b>…</b>`) or as a link (`<l>…</l>`). Marks do not nest. */
export function textSegments(text: string): TextSegment[] {
  const segments: TextSegment[] = [];
  const addPlain = (plain: string) => plain && segments.push({ type: 'text', text: plain });
  let end = 0;
  for (const { 0: match, 1: type, 2: inner = '', index } of text.matchAll(pair)) {
    addPlain(text.slice(end, index));
    segments.push({ type: type as 'b' | 'l', text: inner });
    end = index + match.length;
  }
  addPlain(text.slice(end));
  return segments;
}
