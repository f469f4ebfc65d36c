/** `npm run bench`: how long the first screen takes, beside the one of a blank application. */
import { build } from './lib/build.mjs';
import { chromium } from './lib/chromium.mjs';
import { install } from './lib/install.mjs';
import { inProject } from './lib/project.mjs';
import { giveUp, program, run } from './lib/run.mjs';

const buildBlank = () =>
  run([...program('expo'), 'export', '--platform', 'web', '--output-dir', inProject('build/blank')], {
    cwd: inProject('bench/blank'),
  });

await install();
process.env.CHROMIUM_PATH = chromium();
for (const { passed, output } of [await build(), await buildBlank()]) if (!passed) giveUp(output);
const { passed } = await run([...program('tsx'), 'bench/firstScreen.ts'], { show: true });
process.exit(passed ? 0 : 1);
