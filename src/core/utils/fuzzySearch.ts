/** One slip is forgiven for so many typed characters. */
const charactersPerSlip = 4;

/** The fewest characters to add, drop or replace in `wanted` for it to stand somewhere in `text`. */
function slipsTo(wanted: string, text: string): number {
  // Slips by where the match ends in the text. It may begin anywhere for free.
  let slips = new Array<number>(text.length + 1).fill(0);
  for (let typed = 0; typed < wanted.length; typed += 1) {
    const next = [typed + 1];
    for (let end = 0; end < text.length; end += 1) {
      const replaced = slips[end]! + (wanted[typed] === text[end] ? 0 : 1);
      next.push(Math.min(replaced, slips[end + 1]! + 1, next[end]! + 1));
    }
    slips = next;
  }
  return Math.min(...slips);
}

/** The texts that hold something like what was typed, whatever its case: the closest first, then the shortest. */
export function fuzzySearch(texts: readonly string[], typed: string): string[] {
  return texts
    .map((text) => ({ text, slips: slipsTo(typed.toLowerCase(), text.toLowerCase()) }))
    .filter(({ slips }) => slips <= typed.length / charactersPerSlip)
    .sort((a, b) => a.slips - b.slips || a.text.length - b.text.length)
    .map(({ text }) => text);
}
