/*
 * Checks the order in which listeners hear a press, and that an ended one hears no more.
 */
import { backButton } from '@/platform/backButton';

const { pressBack } = (globalThis as unknown as { device: { pressBack: () => void } }).device;

test('the newest listener hears a press first, and others only what it leaves', () => {
  const heard: string[] = [];
  // push returns the new length, which is above 0, so the answer is simply deals.
  const listen = (name: string, deals: boolean) => backButton.onPress(() => heard.push(name) > 0 && deals);
  listen('screen', true);
  listen('list', false);
  const closeSheet = listen('sheet', true);
  pressBack();
  closeSheet();
  pressBack();
  // The sheet takes the first press alone; once it has ended, the list passes the second on to the
  // screen.
  expect(heard).toEqual(['sheet', 'list', 'screen']);
});
