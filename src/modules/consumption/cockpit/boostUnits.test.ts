/*
 * Checks the unit labels and the end dates of boosts, including an unknown code and a month that
 * is too short.
 */
import { getBoostExpirationDate, getBoostUnite } from './boostUnits';

test.each([
  ['JOUR', false, 'jour'],
  ['JOUR', true, 'jours'],
  ['MOIS', true, 'mois'],
  ['XX', false, 'XX'],
])('the unit %s, plural %s, reads %s', (code, plural, label) => {
  expect(getBoostUnite(code, plural)).toBe(label);
});

// The first case passes through 31 February, three days beyond that month's 28, hence 3 March.
test.each([
  [1, 'MOIS', '03/03/2025'],
  [2, 'SEMAINE', '14/02/2025'],
  [24, 'HEURE', '01/02/2025'],
])('a boost of %i %s from 31 January ends on %s', (count, unit, end) => {
  expect(getBoostExpirationDate(count, unit, '2025-01-31T12:00:00Z')).toBe(end);
});

test('a volume is no duration', () => {
  expect(() => getBoostExpirationDate(1, 'GO', new Date())).toThrow('Invalid unit of duration');
});
