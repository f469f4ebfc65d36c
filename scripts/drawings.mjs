/**
 * Turns drawings into the pictures that the application shows, each beside its source:
 * `node scripts/drawings.mjs src/assets/backgrounds/hero-home.svg`.
 */
import { readFileSync, writeFileSync } from 'node:fs';

import { chromium as playwright } from '@playwright/test';

import { chromium } from './lib/chromium.mjs';

/** A drawing's units are points, of which the finest screens show three pixels. */
const density = 3;

/** Runs in the page. */
async function paint({ drawing, width, height }) {
  const { document, Image } = globalThis;
  const image = new Image(width, height);
  image.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d').drawImage(image, 0, 0, width, height);
  return canvas.toDataURL('image/webp', 0.92).split(',')[1];
}

const browser = await playwright.launch({ executablePath: chromium() });
const page = await browser.newPage();
for (const file of process.argv.slice(2)) {
  const drawing = readFileSync(file, 'utf8');
  const [, width, height] = /viewBox="0 0 (\d+) (\d+)"/.exec(drawing).map((side) => side * density);
  const picture = await page.evaluate(paint, { drawing, width, height });
  writeFileSync(file.replace(/\.svg$/, '.webp'), picture, 'base64');
}
await browser.close();
