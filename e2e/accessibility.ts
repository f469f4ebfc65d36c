import { readFileSync } from 'node:fs';

import { expect } from '@playwright/test';
import type { Page } from '@playwright/test';
import type Axe from 'axe-core';

const axeSource = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

const options: Axe.RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // Describing the elements that pass takes longer than checking them.
  resultTypes: ['violations'],
  // The pages in frames are the operator's.
  iframes: false,
  preload: false,
};

/** Runs in the page. */
async function seriousViolations(given: Axe.RunOptions): Promise<string[]> {
  const { violations } = await (window as unknown as { axe: typeof Axe }).axe.run(given);
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`));
}

/** Fails the walk, at its end, if the page breaks a serious rule of WCAG 2.2 AA. */
export async function expectAccessible(page: Page, name: string): Promise<void> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(`${axeSource};undefined`);
  let violations = await page.evaluate(seriousViolations, options);
  if (violations.length > 0) {
    // What is still sliding or fading in has neither its place nor its colour yet.
    await page.waitForTimeout(1000);
    violations = await page.evaluate(seriousViolations, options);
  }
  expect.soft(violations, `accessibility of "${name}"`).toEqual([]);
}
