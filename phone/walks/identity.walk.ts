import { lastCode } from '../../operator/features/identity/challenges';
import { test } from '../fixtures';
import { startNew, typeCredentials } from '../signIn';

test('The first launch asks Android for each permission', async ({ phone }) => {
  phone.modules.storage.records.delete('onboardingStore');
  await startNew(phone);
  await phone.press('Accéder à mon espace client');
  await typeCredentials(phone, 'claire');
  for (const name of [
    'Plus tard',
    'Commencer',
    'Activer les notifications',
    'Continuer',
    'Configurer ma Kubo',
    'Configurer plus tard',
    'Quitter la configuration',
    "Accorder l'autorisation",
    'Personnaliser mes lignes',
    'Terminer',
  ]) {
    await phone.press(name);
    await phone.wait(1000);
  }
  await phone.see('Accueil');
});

test('A code leads to the form of a new account', async ({ phone, operator }) => {
  await startNew(phone);
  await phone.press('Créer mon espace client');
  await phone.fill('Numéro de ligne ou e-mail', '0639982701');
  await phone.fill('Nom du titulaire', 'Lefèvre');
  await phone.press('Continuer');
  await phone.see('Code de vérification');
  await phone.fill('Code à 6 chiffres', lastCode(operator));
  await phone.see('Mon identifiant unique');
});
