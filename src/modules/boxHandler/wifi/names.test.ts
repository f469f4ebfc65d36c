import { WifiBand } from '../wifiBands';
import { isNameTooLong, nameOfBand } from './names';

const bands = Object.values(WifiBand);

test.each([
  ['Salon', ['Salon', 'Salon-5Ghz', 'Salon-6Ghz']],
  ['Kubo-4F2A9C-5Ghz', ['Kubo-4F2A9C', 'Kubo-4F2A9C-5Ghz', 'Kubo-4F2A9C-6Ghz']],
  ['Kubo-5Ghz-5Ghz', ['Kubo', 'Kubo-5Ghz', 'Kubo-6Ghz']],
])('%s gives all bands their names', (typed, names) => {
  expect(bands.map((band) => nameOfBand(typed, band, true))).toEqual(names);
  expect(bands.map((band) => nameOfBand(typed, band, false))).toEqual([typed, typed, typed]);
});

test.each([
  ['a'.repeat(32), [], false, false],
  ['a'.repeat(33), [], false, true],
  ['é'.repeat(17), [], false, true],
  ['a'.repeat(27), bands, true, false],
  ['a'.repeat(28), bands, true, true],
  [`${'a'.repeat(27)}-5Ghz`, bands, true, false],
  ['a'.repeat(32), [WifiBand.BAND_2_4], true, false],
])('%s for %j (with suffix: %s) is too long: %s', (name, chosen, withSuffix, isTooLong) => {
  expect(isNameTooLong(name, chosen, withSuffix)).toBe(isTooLong);
});
