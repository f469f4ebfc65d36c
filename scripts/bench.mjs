/** `npm run bench`: how long the first screen and the home screen take, beside the screen of a blank application. */
import { cpSync, rmSync } from 'node:fs';

import { build } from './lib/build.mjs';
import { chromium } from './lib/chromium.mjs';
import { prepareFirstCode } from './lib/firstCode.mjs';
import { install } from './lib/install.mjs';
import { inProject } from './lib/project.mjs';
import { giveUp, program, run } from './lib/run.mjs';

async function buildBlank() {
  const [plain, site] = [inProject('build/blank-plain'), inProject('build/blank')];
  const built = await run([...program('expo'), 'export', '--platform', 'web', '--output-dir', plain], {
    cwd: inProject('bench/blank'),
  });
  if (!built.passed) return built;
  rmSync(site, { recursive: true, force: true });
  cpSync(plain, site, { recursive: true });
  // Both are prepared alike, or the comparison would flatter ours.
  prepareFirstCode(site);
  return built;
}

await install();
// The limits were set in a whole browser. The shell starts every page sooner, which raises each ratio.
process.env.CHROMIUM_PATH = chromium({ whole: true });
for (const { passed, output } of [await build(), await buildBlank()]) if (!passed) giveUp(output);
for (const measurement of ['bench/firstScreen.ts', 'bench/home.ts']) {
  const { passed } = await run([...program('tsx'), measurement], { show: true });
  if (!passed) process.exitCode = 1;
}
