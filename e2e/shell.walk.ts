import { expect, test } from './fixtures';
import { button, enter, signOut } from './signIn';

const later = 'Plus tard';

for (const { who, what, tabs } of [
  { who: 'claire', what: 'A customer', tabs: ['Accueil', 'Lignes', 'Boutique', 'Aide', 'Compte'] },
  { who: 'georges', what: 'A former customer', tabs: ['Accueil', 'Lignes', 'Aide', 'Compte'] },
  {
    who: 'malik',
    what: "A user of somebody's line",
    tabs: ['Accueil', 'Ligne', 'Boutique', 'Aide', 'Compte'],
  },
]) {
  test(`${what} goes from tab to tab`, async ({ page, keepPicture }) => {
    await page.setViewportSize({ width: 320, height: 640 });
    await enter(page, who, later);
    const bar = page.getByTestId('bottomNavigation').getByRole('button');
    await expect(bar).toHaveText(tabs);
    for (const tab of await bar.all()) {
      await tab.click();
      await expect(tab).toHaveAttribute('aria-current', 'page');
      await expect(tab.locator('svg')).toBeVisible();
      const isCut = await tab
        .getByTestId('tabLabel')
        .evaluate((label) => label.scrollWidth > label.clientWidth);
      expect(isCut).toBe(false);
    }
    await keepPicture(`shell-${who}`);
  });
}

test('The shop leads back home, and the account lets the customer go', async ({ page }) => {
  await enter(page, 'claire', later);
  await button(page, 'Boutique').click();
  await expect(page.getByText('Que cherchez-vous')).toBeVisible();
  await button(page, 'Accueil').click();
  await expect(page.getByText('Bonjour Claire')).toBeVisible();
  await signOut(page);
  await expect(page.getByText('Bienvenue dans votre espace client')).toBeVisible();
});
