import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('An eSIM is handed to the system, again after a failure', async ({ phone }) => {
  const { chip } = phone.modules.esim;
  async function install() {
    await phone.openLink('zuvep://mes-lignes/81001002');
    await phone.press('Votre eSIM est prête');
    await phone.press('Sur ce téléphone');
    await phone.press('Continuer');
  }

  await enter(phone, 'claire', 'Plus tard');
  chip.isDownloadFailing = true;
  await install();
  await phone.press("Revenir à l'accueil");

  chip.isDownloadFailing = false;
  await install();
  await phone.see('Votre eSIM est installée');
  expect(chip.profiles).toEqual(['1$esim.valmorin.example$VT-81001002']);
});
