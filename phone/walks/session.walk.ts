import { expect, test } from '../fixtures';
import { enter, openSignInPage, signIn, signOut, startNew, typeCredentials, useFinger } from '../signIn';

test('A first sign-in, a restart with the finger, and a sign-out', async ({ phone }) => {
  const { finger, entries } = phone.modules.keychain;
  await enter(phone, 'claire');
  await phone.see('Bonjour Claire');
  const stored = JSON.stringify([...phone.modules.storage.records, ...entries]);
  expect(stored, 'the refresh token is kept only behind the finger').not.toMatch(/\brt-/);

  finger.timesAsked = 0;
  await phone.restart();
  await phone.see('Accueil');
  expect(finger.timesAsked).toBe(1);

  await signOut(phone);
  await phone.see("Me connecter avec l'empreinte digitale");
  expect(phone.shows('Accueil')).toBe(false);
});

test('A sign-in goes on when Android ended the application behind the browser', async ({ phone }) => {
  await startNew(phone);
  await openSignInPage(phone);
  phone.android.killProcess();
  await typeCredentials(phone, 'claire');
  await phone.press('Plus tard');
  await phone.see('Bonjour Claire');
});

test('Whoever comes back from the sign-in page by the icon finds a new one', async ({ phone }) => {
  await startNew(phone);
  await openSignInPage(phone);
  await phone.open();
  await signIn(phone, 'claire');
  await phone.see('Bonjour Claire');
});

test('Whoever blocks advertising by a VPN signs in', async ({ phone }) => {
  phone.modules.netInfo.startVpn();
  await enter(phone, 'claire');
  await phone.see('Bonjour Claire');
});

test('Whoever is on a network that blocks the search for the internet signs in', async ({ phone }) => {
  phone.modules.netInfo.blockCheck();
  await enter(phone, 'claire', 'Plus tard');
  await phone.see('Bonjour Claire');

  // What failed there without a network heals, too.
  phone.modules.netInfo.setConnected(false);
  await phone.openLink('zuvep://changement-forfaits/81001001');
  await phone.see('Réessayer');
  phone.modules.netInfo.setConnected(true);
  await phone.see('RECOMMANDÉ POUR VOUS');
});

test('A start on a Wi-Fi that leads nowhere soon says so', async ({ operator, phone }) => {
  await enter(phone, 'hugo');
  await phone.quit();
  phone.modules.netInfo.blockCheck();
  operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'silent' });
  await phone.open();
  await phone.see("Vous n'êtes pas connecté à Internet");
});

// The time limit of a request comes due while the application is away, and strikes only after the return.
for (const on of ['ConsulterContrat', 'Global'])
  test(`A start that was left while ${on} hung goes on at the return`, async ({ operator, phone }) => {
    await enter(phone, 'claire', 'Plus tard');
    await phone.quit();
    operator.switches.turn({ on, do: 'silent' });
    await phone.open();
    await phone.wait(3000);
    await phone.leave();
    operator.switches.reset();
    await phone.wait(3 * 60_000);
    await phone.open();
    await phone.wait(20_000);
    await phone.see('Bonjour Claire');
    expect(phone.shows('Réessayer')).toBe(false);
  });

test('A phone that dies while a new token is written finds the old one', async ({ phone }) => {
  const { entries } = phone.modules.keychain;
  await enter(phone, 'claire');
  // The content was written, and its key was not.
  const [service, sealed] = [...entries].find(([name]) => name === 'valmorinRefreshToken.sealed')!;
  const unread = Buffer.alloc(64).toString('base64');
  entries.set(service, { ...sealed, password: `${unread} ${sealed.password}` });
  await phone.restart();
  await phone.see('Bonjour Claire');
});

test('Whoever leaves a sign-in that failed for the first screen can sign in as somebody else there', async ({
  operator,
  phone,
}) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.quit();
  operator.switches.turn({ on: 'ConsulterContrat', do: 'failing' });
  await phone.open();
  await phone.see("Revenir à l'accueil");
  operator.switches.reset();
  await phone.press("Revenir à l'accueil");
  await phone.wait(5000);
  await phone.see('Accéder à mon espace client');

  // Neither a return nor a retry lets them into Claire's account after a sign-in of theirs has failed.
  operator.switches.turn({ on: 'ConsulterContrat', do: 'failing' });
  await openSignInPage(phone);
  await typeCredentials(phone, 'hugo');
  await phone.see('Réessayer');
  operator.switches.reset();
  await phone.leave();
  await phone.open();
  await phone.wait(5000);
  await phone.press('Réessayer');
  await phone.wait(5000);
  await signIn(phone, 'hugo', 'Plus tard');
  await phone.see('Bonjour Hugo');
});

test('A retry that still hangs doesn’t end the sign-in after it', async ({ operator, phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  await phone.quit();
  operator.switches.turn({ on: 'ConsulterContrat', do: 'failing' });
  await phone.open();
  await phone.see("Revenir à l'accueil");
  operator.switches.reset();
  operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'silent' });
  await phone.press('Réessayer');
  await phone.wait(2000);
  operator.switches.reset();
  await phone.press("Revenir à l'accueil");
  await phone.wait(3000);
  await openSignInPage(phone);
  await phone.wait(40_000);
  await typeCredentials(phone, 'hugo');
  await phone.press('Plus tard');
  await phone.see('Bonjour Hugo');
});

test('An invoice opens in the viewer, and is gone after the sign-out', async ({ phone }) => {
  const { files, intentLauncher } = phone.modules;
  await enter(phone, 'hugo', 'Plus tard');
  await phone.openLink('zuvep://mes-factures');
  await phone.press(/^Télécharger la facture/);
  expect([...files.contents.values()].map((file) => file.toString('latin1', 0, 4))).toEqual(['%PDF']);
  expect(intentLauncher.started).toMatchObject([{ data: expect.stringMatching(/^content:.*\.pdf$/) }]);

  await phone.open();
  await phone.back();
  await signOut(phone);
  await phone.until('the files to go', () => files.contents.size === 0);
});

test('Without the finger a restart lets nobody in', async ({ phone }) => {
  await enter(phone, 'hugo');
  phone.modules.keychain.finger.isGiven = false;
  await phone.restart();
  await phone.see("Me connecter avec l'empreinte digitale");
  expect(phone.shows('Accueil')).toBe(false);
});

test("The phone's PIN opens no sign-in that is behind the finger", async ({ phone }) => {
  const { finger, unlockWithPin } = phone.modules.keychain;
  const withFinger = "Me connecter avec l'empreinte digitale";
  await enter(phone, 'hugo');
  await signOut(phone);
  await phone.see(withFinger);
  finger.isGiven = false;
  unlockWithPin();
  await phone.press(withFinger);
  await phone.wait(5000);
  expect(phone.shows('Accueil')).toBe(false);

  // Without any finger left, the owner signs in by their password.
  finger.isEnrolled = false;
  await phone.restart();
  await phone.press('Me connecter avec la biométrie');
  await phone.press('Me connecter autrement');
  await typeCredentials(phone, 'hugo');
  await phone.see('Bonjour Hugo');
});

test('A response that breaks off is asked for again, and that to an order is not', async ({
  operator,
  phone,
}) => {
  const { connection } = phone.modules.fetch;
  await enter(phone, 'claire', 'Plus tard');
  connection.breaksOff = 1;
  await phone.openLink('zuvep://boost-data');
  await phone.press(/Activer mes 5/);

  connection.breaksOff = 1;
  await phone.press('Confirmer');
  await phone.see(/^Votre boost est activé/);
  expect(operator.journal.filter(({ operation }) => operation === 'creerCommande')).toHaveLength(1);
});

test('What pages stored stays at a restart, and goes with its owner', async ({ phone }) => {
  const { storage } = phone.modules.webView;
  await enter(phone, 'claire');
  storage.set('https://www.valmorin.example', 'Claire');
  await phone.restart();
  await phone.see('Accueil');
  expect(storage.size).toBe(1);
  await signOut(phone);
  await phone.until('an empty storage', () => storage.size === 0);
});

test('The link that once started the application leads nowhere when it starts again', async ({ phone }) => {
  await startNew(phone);
  await phone.sweepAway();
  await phone.openLink('zuvep://mes-factures');
  await phone.press('Accéder à mon espace client');
  await typeCredentials(phone, 'hugo');
  await phone.press(useFinger);
  await phone.see('Mes factures');
  await phone.restart();
  await phone.see('Bonjour Hugo');
  await phone.quit();
  // A new one is followed all the same.
  await phone.openLink('zuvep://parametres');
  await phone.until('the settings', () => !phone.shows('Accueil'));
});

test('The back key closes a screen, returns to the first tab, and then leaves', async ({ phone }) => {
  await enter(phone, 'hugo', 'Plus tard');
  await phone.press('Compte');
  await phone.openLink('zuvep://journal-activite');
  expect(phone.shows('Me déconnecter')).toBe(false);

  await phone.back();
  await phone.see('Me déconnecter');
  await phone.back();
  await phone.see('Bonjour Hugo');
  expect(phone.android.isInFront).toBe(true);
  await phone.back();
  expect(phone.android.isInFront).toBe(false);
});

test("The screen reader's focus goes to the title of each screen that comes into view", async ({ phone }) => {
  // Waits long enough for a hidden title to take the focus away, if one did.
  const hear = async (title: RegExp) => {
    await phone.wait(2000);
    expect(phone.android.heard.at(-1)).toMatch(title);
  };
  phone.modules.activity.screenReader.isOn = true;
  await enter(phone, 'hugo', 'Plus tard');
  await hear(/^Bonjour/);
  await phone.press('Lignes');
  await hear(/^Mes lignes$/);
  await phone.openLink('zuvep://mes-factures');
  await hear(/factures/i);
  await phone.back();
  await hear(/^Mes lignes$/);
  await phone.openLink('zuvep://ma-conso/81002001');
  await hear(/conso/i);
});

test('A screen that failed without a network heals once the new one leads somewhere', async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  phone.modules.netInfo.setConnected(false);
  await phone.openLink('zuvep://changement-forfaits/81001001');
  await phone.see('Réessayer');
  phone.modules.netInfo.setConnected(true);
  await phone.see('RECOMMANDÉ POUR VOUS');
});
