import { homesOf } from '../../operator/features/box/homes';
import { label } from '../../operator/features/box/Box';
import { expect, test } from '../fixtures';
import { enter } from '../signIn';

test('The approximate place is enough for the network test, and joining a Wi-Fi asks for the exact one', async ({
  operator,
  phone,
}) => {
  const { camera, permissions } = phone.modules;
  homesOf(operator).isAtHome = false;
  permissions.person.answer = 'approximate';
  await enter(phone, 'claire', 'Plus tard');
  await phone.openLink('zuvep://test-debit-mobile');
  await phone.wait(4000);
  expect(phone.shows('La localisation est désactivée')).toBe(false);

  await phone.openLink('zuvep://gestion-kubo');
  await phone.press("Je scanne l'étiquette");
  await phone.wait(1000);
  camera.show(label.key);
  camera.show(label.name);
  await phone.see(/position exacte/);
});
