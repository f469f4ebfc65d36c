import { expect, test } from './fixtures';
import { keepFromStart } from './records';

test('A new customer opens the application on its first screen', async ({ page, phone, keepPicture }) => {
  await page.goto('/');
  // In the order in which it is read aloud.
  await expect(page.locator('#root')).toMatchAriaSnapshot(`
    - img "Ardex"
    - heading "Bienvenue dans votre espace client"
    - text: /Vos lignes/
    - button "Accéder à mon espace client"
    - text: /ou C'est votre première visite/
    - button "Créer mon espace client"
    - link "Obtenir de l'aide"
    - link "Découvrir la boutique en ligne"
    - link "Mentions légales"
    - text: /Version \\d+/
  `);
  await expect.poll(() => phone.calls('splash')).toHaveLength(1);
  await keepPicture('first-screen');

  await page.setViewportSize({ width: 360, height: 640 });
  await page.getByText('Version').scrollIntoViewIfNeeded();
  await expect(page.getByText('Version')).toBeInViewport({ ratio: 1 });
  await keepPicture('first-screen-small');
});

test('Whoever protected their sign-in is greeted after a sign-out', async ({ page }) => {
  await page.addInitScript(() => {
    const infos = { stored: true, strong: true, needToBeUpdated: true, requestedSuccesfuly: true };
    const keep = (key: string, record: object) => localStorage.setItem(key, JSON.stringify(record));
    keep('biometryPersistStore', { biometricValuesInfos: { valmorinRefreshToken: infos } });
    keep('appFlowStore', { userState: 'disconnected' });
  });
  await page.goto('/');
  await expect(page.getByRole('button', { name: "Me connecter avec l'empreinte digitale" })).toBeVisible();
  await expect(page.getByText('Accéder à mon espace client')).toBeHidden();
});

test("An older version's remembered customer signs in like anybody", async ({ page, phone }) => {
  const infos = { stored: true, strong: true, needToBeUpdated: true };
  await keepFromStart(page, {
    'device.keychain': { valmorinSecretRmeId: { account: 'a', secret: 'b', isProtected: true } },
    biometryPersistStore: { biometricValuesInfos: { valmorinSecretRmeId: infos } },
    appFlowStore: { userState: 'connected' },
  });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Accéder à mon espace client' })).toBeVisible();
  expect((await phone.calls('keychain')).map(({ call }) => call)).not.toContain('prompt');
});

test('An application that is too old shows the way to the new one, and nothing else', async ({
  page,
  phone,
  keepPicture,
}) => {
  const versions = { minVersionAnd: 26, minVersionApp: '90.0.0', majVersionApp: '91.0.0' };
  await page.request.put('/_operator/configuration', { data: { versions } });
  await page.goto('/');
  await expect(page.locator('#root')).toMatchAriaSnapshot(`
    - heading "Une nouvelle version vous attend"
    - text: /Mettez l'application à jour/
    - button "Mettre à jour"
  `);
  await expect(page.getByRole('button')).toHaveCount(1);
  await keepPicture('forced-update');
  await page.getByRole('button').click();
  await expect.poll(() => phone.calls('links')).toHaveLength(1);
});
