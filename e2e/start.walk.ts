import { expect, test } from './fixtures';

test('The application opens on its first screen', async ({ page, keepPicture }) => {
  await page.goto('/');
  await expect(page.getByText('Bienvenue')).toBeVisible();
  await keepPicture('first-screen');
});
