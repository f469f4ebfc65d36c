/*
 * Pins down how amounts are rounded, split and put into a country's template.
 */
import { format, fr } from './priceFormat';

// 1.005 ends in 00 because its nearest double lies just below it, while 0.125 is exact and rounds
// up.
test.each([
  [12.5, true, '12€50'],
  [4321, true, '4321€00'],
  [0.125, true, '0€13'],
  [1.005, true, '1€00'],
  [-3.456, true, '-3€46'],
  [-0.004, true, '-0€00'],
  [2.5, false, '3€'],
  [2.5, undefined, '3€'],
])('%d, with cents %s: %s', (amount, showCents, price) => {
  expect(format(amount, { locale: fr, showCents })).toBe(price);
});

test('prices have cents unless somebody says otherwise, and another country its own way', () => {
  expect(format(9.9)).toBe('9€90');
  // As a replacement pattern, "$&" would insert the matched placeholder instead of itself.
  const currency = { format: '{sign}{int}{sep}{dec}', symbol: '$&', separator: '.' };
  expect(format(9.9, { locale: { currency }, showCents: true })).toBe('$&9.90');
});
