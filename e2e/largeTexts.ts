import type { Page } from '@playwright/test';

/** Runs in the page: React Native Web writes each look as a rule of a style sheet. */
function enlargeRules(scale: number) {
  const insertRule = CSSStyleSheet.prototype.insertRule;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    const larger = rule.replace(
      /(font-size|line-height):\s*([\d.]+)px/g,
      (_, property, size) => `${property}:${size * scale}px`,
    );
    return insertRule.call(this, larger, index);
  };
}

/**
 * Draws texts as a phone does on which they are set larger: in a browser, React Native knows of no such setting. The
 * tabs' names grow too, which a phone keeps small. Call it before the application is opened.
 */
export async function enlargeTexts(page: Page, scale: number) {
  await page.addInitScript(enlargeRules, scale);
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const code = await response.text();
    await route.fulfill({ response, body: code.replace(/fontScale:\s*1\b/g, `fontScale:${scale}`) });
  });
}
