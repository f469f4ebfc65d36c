import type { Phone } from './Phone';

export const useFinger = "Utiliser l'empreinte digitale";

const seeSignInPage = (phone: Phone) =>
  phone.until('the sign-in page', () => phone.modules.browser.page()?.includes('motDePasse'));

/** Goes from the first screen to the page in the phone's browser. */
export async function openSignInPage(phone: Phone) {
  await phone.press('Accéder à mon espace client');
  await seeSignInPage(phone);
}

/** Signs one of the operator's customers in there. */
export async function typeCredentials(phone: Phone, who: string) {
  await seeSignInPage(phone);
  phone.modules.browser.submit({ identifiant: `${who}@mail.example`, motDePasse: 'Valmorin24' });
}

/** Opens the application on a new phone, as far as its first screen. */
export async function startNew(phone: Phone) {
  await phone.open();
  await phone.press('Tout accepter');
}

/** Goes from the first screen to the home. */
export async function signIn(phone: Phone, who: string, answer = useFinger) {
  await openSignInPage(phone);
  await typeCredentials(phone, who);
  await phone.press(answer);
  await phone.see('Accueil');
  // The loaders run on behind the home screen.
  await phone.wait(4000);
}

export async function enter(phone: Phone, who: string, answer = useFinger) {
  await startNew(phone);
  await signIn(phone, who, answer);
}

export async function signOut(phone: Phone) {
  await phone.press('Compte');
  await phone.press('Me déconnecter');
}
