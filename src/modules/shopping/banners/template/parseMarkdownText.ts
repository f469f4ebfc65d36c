interface TextRun {
  text: string;
  isBold: boolean;
}

/** A pair of double stars, an opening one that is never closed, an escaped star, what is dropped, or a character. */
const token = /\*\*([^]*?)\*\*|\*\*[^]*|\\\*|;|:espace:|[^]/g;

/** Reads the editor's inline markup. Plain characters that follow each other come as one run. */
export function parseMarkdownText(markup: string): TextRun[] {
  const runs: TextRun[] = [];
  for (const [found, bold] of markup.matchAll(token)) {
    if (found === ';' || found === ':espace:') continue;
    const last = runs.at(-1);
    const plain = found === '\\*' ? '*' : found;
    if (bold !== undefined) runs.push({ text: bold.replace(/^\\\*/, '* '), isBold: true });
    else if (last && !last.isBold) last.text += plain;
    else runs.push({ text: plain, isBold: false });
  }
  return runs;
}
