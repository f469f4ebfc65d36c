import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('A shop is chosen on the map, from where the phone is', async ({ phone }) => {
  await enter(phone, 'claire', 'Plus tard');
  phone.android.grantedPermissions.add('android.permission.ACCESS_COARSE_LOCATION');
  // It takes them longer to switch the location on than a search may last.
  Object.assign(phone.modules.location.receiver, { isOn: false, hesitation: 25_000 });
  await phone.openLink('zuvep://boutique-favorite');
  await phone.wait(25_000);
  await phone.see('Boutique Paris Bastille');
  await phone.see(/^À\s2\skm/);
  await phone.press('Carte');
  await phone.wait(1000);

  const marker = phone.shown().find(({ props }) => props.identifier === 'PDV102');
  expect(marker).toBeDefined();
  phone.android.views.send(marker!, 'topPress');
  await phone.press(/Voir le détail/);
  await phone.press('Choisir cette boutique');
  await phone.see('Boutique enregistrée');
});
