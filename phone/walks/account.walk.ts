import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('A shop is chosen on the map, from where the phone is', async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  phone.android.grantedPermissions.add('android.permission.ACCESS_COARSE_LOCATION');
  await phone.openLink('zuvep://boutique-favorite');
  await phone.see('Boutique Paris Bastille');
  await phone.press('Carte');
  await phone.wait(1000);

  const marker = phone.shown().find(({ props }) => props.identifier === 'PDV102');
  expect(marker).toBeDefined();
  phone.android.views.send(marker!, 'topPress');
  await phone.press(/Voir le détail/);
  await phone.press('Choisir cette boutique');
  await phone.see('Boutique enregistrée');
});
