import type { BrowserContext, Page } from '@playwright/test';

/** One load differs from the next by a quarter. */
export const loads = Number(process.env.BENCH_LOADS ?? 21);
export const slowedBy = 4;
export const phone = { viewport: { width: 390, height: 844 }, locale: 'fr-FR' };

/** Runs in the page: tells when the first frame has been drawn in which this element has a text. */
function tellDrawing(selector: string) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)?.textContent) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => console.debug('drawn', performance.now())));
  });
  observer.observe(document, { childList: true, subtree: true, characterData: true });
}

/** A page of a slow phone, which has kept no code from earlier visits. Each request takes `latency` ms longer. */
export async function slowPage(context: BrowserContext, latency = 0): Promise<Page> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowedBy });
  await session.send('Network.clearBrowserCache');
  if (latency > 0) {
    await session.send('Network.enable');
    const unlimited = { downloadThroughput: -1, uploadThroughput: -1 };
    await session.send('Network.emulateNetworkConditions', { offline: false, latency, ...unlimited });
  }
  return page;
}

const drawingOn = async (page: Page): Promise<number> => {
  const message = await page.waitForEvent('console', (one) => one.text().startsWith('drawn '));
  return Number(message.text().split(' ')[1]);
};

/** Presses a tab, and tells after how many milliseconds an element's text was on the screen. */
export async function timeAfterPress(page: Page, tab: string, selector: string): Promise<number> {
  const drawn = drawingOn(page);
  await page.evaluate(tellDrawing, selector);
  const pressed = await page.evaluate((name) => {
    const time = performance.now();
    for (const button of document.querySelectorAll<HTMLElement>('a, button, [role="button"]'))
      if (button.textContent === name) button.click();
    return time;
  }, tab);
  return (await drawn) - pressed;
}

/** Opens an address, and tells after how many milliseconds an element's text was on the screen. */
export async function timeUntil(page: Page, address: string, selector: string): Promise<number> {
  await page.addInitScript(tellDrawing, selector);
  // Asking the page would load Playwright's own code into it: a tenth of a second, now in the figure and now not.
  const [time] = await Promise.all([drawingOn(page), page.goto(address)]);
  return time;
}

export const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

export const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(2).padStart(6)} s`;

export function fail(reason: string) {
  console.log(reason);
  process.exitCode = 1;
}
