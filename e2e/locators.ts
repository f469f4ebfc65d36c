import type { Locator, Page } from '@playwright/test';

type Name = string | RegExp;

/** A text on view: the screens below the open one keep theirs, hidden. */
export const text = (page: Page, words: Name) => page.getByText(words).filter({ visible: true });

export const field = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

export const link = (page: Page, name: Name) => page.getByRole('link', { name });

export const retryLink = (page: Page) => link(page, 'Réessayer');

/** One of the tabs at the top of a screen. */
export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

export const bottomTab = (page: Page, name: string) =>
  page.getByTestId('bottomNavigation').getByRole('button', { name });

/** The page in the web view that lies above the screens. */
export const web = (page: Page) => page.frameLocator('[role=dialog] iframe');

/** The only web page there is, whether in that web view or inside a screen. */
export const webPage = (page: Page) => page.frameLocator('iframe');

export const choose = (page: Page, name: Name) => page.getByRole('radio', { name }).click();

export const goBack = (page: Page) => page.getByRole('button', { name: 'Retour' }).click();

/** As a quick finger does, before the first press has changed anything. */
export const pressTwice = (control: Locator) =>
  control.evaluate((element: HTMLElement) => [element.click(), element.click()]);
