/** Draws the application's pictures from the mark: `node scripts/icons.mjs`. */
import { readFileSync } from 'node:fs';

import { chromium as playwright } from '@playwright/test';

import { chromium } from './lib/chromium.mjs';
import { inProject } from './lib/project.mjs';

const mark = readFileSync(inProject('src/assets/icon/mark.svg'), 'utf8');

/** Android shows the middle two thirds of a foreground, and cuts the rest to the shape that it likes. */
const wholeCanvas = '0 0 108 108';
const shownPart = '18 18 72 72';

const pictures = [
  { file: 'icon.png', size: 1024, part: shownPart, style: 'background: #25465f' },
  { file: 'foreground.png', size: 1024, part: wholeCanvas, style: '' },
  { file: 'favicon.png', size: 96, part: shownPart, style: 'background: #25465f; border-radius: 22%' },
  // Android paints the icon of a notice in one colour: it takes only the outline, white on nothing.
  { file: 'notice.png', size: 96, part: '26 26 56 56', style: '' },
];

const browser = await playwright.launch({ executablePath: chromium() });
for (const { file, size, part, style } of pictures) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  const drawing = mark.replace(wholeCanvas, part).replace('<svg', `<svg style="display: block; ${style}"`);
  await page.setContent(`<body style="margin: 0">${drawing}</body>`);
  await page.screenshot({ path: inProject('src/assets/icon', file), omitBackground: true });
}
await browser.close();
