/*
 * Checks the choice of unit and the rounding of data quantities, the switch between data and
 * money, and the rounding beneath both.
 */
import { round } from './numbers';
import { formatBytes, formatBytesOrEuro, noQuantity } from './quantities';

const mega = 1024 ** 2;
const giga = 1024 ** 3;

// An undefined `decimals` means two. 1023.99 Mo at one decimal rounds to 1024, so it moves up a
// unit. Go is the last unit, which is why 2048 of them stay as they are.
test.each([
  [0, undefined, '0 Mo'],
  [1023, undefined, '1\u00a0023 o'],
  [512 * mega, undefined, '512 Mo'],
  [1.5 * giga, undefined, '1,5 Go'],
  [1.26 * giga, 1, '1,3 Go'],
  [1.26 * giga, 0, '1 Go'],
  [1023.99 * mega, 1, '1 Go'],
  [2048 * giga, undefined, '2\u00a0048 Go'],
  [NaN, undefined, noQuantity],
  [undefined, undefined, noQuantity],
])('%d bytes with %s decimals: %s', (bytes, decimals, text) => {
  expect(formatBytes(bytes, { decimals })).toBe(text);
});

test('a counter tells whether it counts data or money', () => {
  expect(formatBytesOrEuro(giga, 'OCTET', { decimals: 1 })).toBe('1 Go');
  expect(formatBytesOrEuro(2.5, 'EURO', { decimals: 1 })).toBe('2,50 €');
});

test('a half goes away from zero', () => {
  expect([round(1.005, 2), round(-0.125, 2), round(2.4, 0)]).toEqual([1.01, -0.13, 2]);
});
