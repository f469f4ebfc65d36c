/** One line at the end of a terminal that tells how far a long check is. Anywhere else it would only fill a log. */
const { stdout } = process;

export function clearProgress() {
  if (stdout.isTTY) stdout.write('\r\x1b[K');
}

/** Follows the output of Playwright's reporter `list`: its first line, and one for each walk and each second try. */
function howFar(output) {
  const [, all] = /^Running (\d+) tests?/m.exec(output) ?? [];
  const ended = output.match(/^ +[✓✘-] +\d+ (?!.*\(retry #\d+\))/gm) ?? [];
  return all && `${ended.length} of ${all}`;
}

export const showProgress = (name) => (output) => {
  const progress = stdout.isTTY && howFar(output);
  if (!progress) return;
  clearProgress();
  stdout.write(`${name} ${progress}`);
};
