import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

import type { Page } from '@playwright/test';

import { startOperator } from '../operator/server';
import type { RunningOperator } from '../operator/server';
import { tokensOf } from '../operator/signOn/Tokens';
import { expect, test } from './fixtures';
import { field } from './locators';
import { button, signOut } from './signIn';

const entry = (page: Page) => page.getByRole('link', { name: 'Developer Mode' });
const back = (page: Page) => button(page, 'Retour').click();

test("A customer's build holds nothing of the developers' tools", () => {
  const code = readdirSync(resolve(__dirname, '../dist'), { recursive: true, withFileTypes: true })
    .filter(({ name }) => name.endsWith('.js'))
    .map(({ parentPath, name }) => readFileSync(join(parentPath, name), 'utf8'))
    .join();
  expect(code.includes('btnAccessMyCustomerArea')).toBe(true);
  expect(code.match(/Developer Mode|AppConfigOverrider|loginDevStore/g)).toBeNull();
});

test.describe('In a build for developers', () => {
  let running: RunningOperator;

  test.beforeAll(async () => {
    running = await startOperator({ port: 0, site: resolve(__dirname, '../build/developer') });
  });

  test.afterAll(() => running?.close());

  test.beforeEach(async ({ page }) => {
    running.operator.reset();
    await page.goto(running.address);
    await entry(page).click();
  });

  test('stub accounts come in without a password, and again from the history', async ({
    page,
    keepPicture,
  }) => {
    await expect(button(page, 'JDD - Connection')).toBeVisible();
    await keepPicture('developer-section');
    await button(page, 'JDD - Connection').click();
    await expect(page.getByText('GraphQL: ✅')).toBeVisible();
    await expect(page.getByTestId('claire')).toBeVisible();
    await keepPicture('developer-environments');
    await page.getByTestId('claire').click();
    await button(page, 'Plus tard').click();
    await expect(page.getByRole('heading', { name: 'Bonjour Claire' })).toBeVisible();

    await button(page, 'Compte').click();
    await entry(page).click();
    await button(page, 'Env Switcher').click();
    await page.getByTestId('hugo').click();
    await expect(page.getByRole('heading', { name: 'Bonjour Hugo' })).toBeVisible();

    await signOut(page);
    await entry(page).click();
    await button(page, 'Login history').click();
    await expect(button(page, 'Login as 810010')).toBeVisible();
    await keepPicture('developer-history');
    await button(page, 'Login as 810010').click();
    await expect(button(page, 'Login')).toBeEnabled();
    await keepPicture('developer-login');
    await button(page, 'Login').click();
    await button(page, 'Plus tard').click();
    await expect(page.getByRole('heading', { name: 'Bonjour Claire' })).toBeVisible();
    expect(running.operator.journal.filter(({ path }) => path === '/token')).toEqual([]);
  });

  test("somebody's access token lets them in", async ({ page, keepPicture }) => {
    await button(page, 'Login as other').click();
    await field(page, 'IdPerson').fill('810010');
    await field(page, 'Token').fill(tokensOf(running.operator).issue('810010').accessToken);
    await keepPicture('developer-login-as-other');
    await page.getByRole('button', { name: 'Login', exact: true }).click();
    await expect(page.getByRole('heading', { name: 'Bonjour Claire' })).toBeVisible();
  });

  test('a changed configuration is there at the next start, if asked for', async ({ page, keepPicture }) => {
    const openTimer = async () => {
      await button(page, 'AppConfig Override').click();
      await field(page, 'appconfig key').fill('loked_login');
    };
    await openTimer();
    await field(page, 'locked_login_timer').fill('1000');
    await page.getByTestId('config-locked_login_timer').getByRole('button', { name: 'Update' }).click();
    await field(page, 'appconfig key').fill('');
    await keepPicture('developer-configuration');
    await page.getByRole('radio', { name: 'dev', exact: true }).click();
    await page.getByRole('switch', { name: 'persistOverrideConfig' }).click();

    await page.reload();
    await entry(page).click();
    await openTimer();
    await expect(field(page, 'locked_login_timer')).toHaveValue('1000');
  });

  test('the other tools open', async ({ page, keepPicture }) => {
    await button(page, 'Override Env').click();
    await expect(field(page, 'Schema')).toHaveValue(/"LOCAL"/);
    await keepPicture('developer-override');
    await back(page);
    await button(page, 'Developer Screen').click();
    await expect(button(page, 'Togvane Override')).toBeVisible();
    await keepPicture('developer-menu');
    await button(page, 'onBoarding').click();
    await page.getByText('Sign in first').hover();
    await keepPicture('developer-signed-out');
    await button(page, 'Togvane Override').click();
    await page.getByPlaceholder('Add key').fill('enable-next-feature');
    await page.getByTestId('addFlagCta').click();
    await expect(page.getByRole('switch', { name: 'enable-next-feature' })).toBeChecked();
    await keepPicture('developer-toggles');
    await back(page);
    await field(page, 'Enter screen').fill('FlagComparisonList');
    await button(page, 'Navigate to screen').click();
    await expect(page.getByText(/^ENABLE_/).first()).toBeVisible();
    await keepPicture('developer-flags');
  });
});
