/*
 * Checks how amounts in euros are rounded, written in a long and a short form, and added.
 */
import { addEuros, CurrencyPeriod, format, formatOffer } from './money';

// Rounding comes before the cents are split off: 12.999 is 1300 cents, so the short form has no
// rest. -0.001 rounds to zero cents and loses its sign.
test.each([
  [0, '0,00 €', '0€'],
  [12, '12,00 €', '12€'],
  [12.5, '12,50 €', '12€50'],
  [12.05, '12,05 €', '12€05'],
  [1234, '1 234,00 €', '1234€'],
  [1234567.8, '1 234 567,80 €', '1234567€80'],
  [1.005, '1,01 €', '1€01'],
  [12.999, '13,00 €', '13€'],
  [-3.5, '-3,50 €', '-3€50'],
  [-1234, '-1 234,00 €', '-1234€'],
  [-0.001, '0,00 €', '0€'],
])('%d euros', (euros, price, short) => {
  expect(format(euros)).toBe(price);
  expect(formatOffer(euros)).toBe(short);
});

test('a price can tell its period', () => {
  expect(format(12.5, CurrencyPeriod.MONTH)).toBe('12,50 €/mois');
});

test('sums are right to the cent', () => {
  expect(addEuros([0.1, 0.2, 1.15, -0.3])).toBe(1.15);
});
