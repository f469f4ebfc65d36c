import { expect, test } from '../fixtures';
import { enter, signIn, signOut } from '../signIn';

test('Placeholders pulse each time that they are shown, and only then', async ({ phone, operator }) => {
  async function isPulsing() {
    const { started } = phone.modules.animations;
    started.length = 0;
    await phone.wait(2000);
    return started.some(({ toValue }) => toValue === 0.4);
  }

  // The notices' place on the home screen stays a placeholder.
  operator.switches.turn({ on: 'Notifications', do: 'silent' });
  await enter(phone, 'hugo', 'Plus tard');
  expect(await isPulsing()).toBe(true);

  await signOut(phone);
  await phone.wait(2000);
  expect(await isPulsing()).toBe(false);

  await signIn(phone, 'hugo', 'Plus tard');
  expect(await isPulsing()).toBe(true);
});
