import { expect, test } from '../fixtures';
import { enter, startNew, typeCredentials } from '../signIn';

test('A phone that lost its storage is a new one: nobody gets in, and its owner goes through every step', async ({
  phone,
}) => {
  const { keychain, permissions, storage } = phone.modules;
  await enter(phone, 'claire');
  await phone.quit();
  storage.breakDatabase();
  await startNew(phone);
  expect([...keychain.entries.keys()]).toEqual([]);
  expect(keychain.finger.timesAsked).toBe(0);
  await phone.press('Accéder à mon espace client');
  await typeCredentials(phone, 'claire');
  await phone.press('Plus tard');

  await phone.press('Commencer');
  // Whoever puts the question away goes on, and isn't sent to the settings.
  permissions.person.answer = 'putAway';
  await phone.press('Activer les notifications');
  await phone.see('Voyez ce qui vous entoure');
  permissions.person.answer = 'granted';
  await phone.press('Continuer');
  await phone.press('Passer cette étape');
  await phone.press("Accorder l'autorisation");
  await phone.press('Terminer');
  await phone.see('Bonjour Claire');
  await phone.restart();
  await phone.see('Bonjour Claire');
});
