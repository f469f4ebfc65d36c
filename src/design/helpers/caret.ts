/** Where the caret stands after an edit: before the end of the text that the edit left as it was. */
export function caretAfter(before: string, after: string): number {
  const shared = Math.min(before.length, after.length);
  let start = 0;
  while (start < shared && before[start] === after[start]) start += 1;
  let end = 0;
  while (start + end < shared && before.at(-1 - end) === after.at(-1 - end)) end += 1;
  return after.length - end;
}
