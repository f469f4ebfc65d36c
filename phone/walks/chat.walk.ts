import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('The chat shows pictures and videos, and the back key leads out of it', async ({ phone }) => {
  async function write(text: string) {
    await phone.fill('Votre message', text);
    await phone.press(/^Envoyer/);
  }

  await enter(phone, 'claire');
  await phone.openLink('zuvep://chat');
  await phone.press("J'ai compris");
  await phone.press('Ma facture');
  await phone.press('Image de la conversation');
  await phone.back();

  await write('tutoriel');
  await phone.hear(/Le tutoriel/);
  await phone.see('Le tutoriel');
  await write('vidéo');
  await phone.see('Le démarrage');
  await phone.wait(1000);
  expect(phone.modules.video.addresses()).toEqual([expect.stringContaining('demarrage.webm')]);
  phone.modules.video.fail();
  await phone.see("La vidéo n'a pas pu être chargée.");
  expect(phone.modules.video.addresses()).toEqual([]);

  await phone.back();
  await phone.see('Accueil');
});
