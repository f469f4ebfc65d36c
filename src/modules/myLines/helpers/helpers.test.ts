import { getPuk } from './getPuk';

test('the SIM card has a section while its page is open to customers', () => {
  expect(getPuk('12', { isToggleActive: () => false })).toBeNull();
  const [row] = getPuk('12', { isToggleActive: () => true })!.contents;
  expect(row).toMatchObject({ actionType: 'webview', actionLink: expect.stringContaining('contrat=12') });
});
