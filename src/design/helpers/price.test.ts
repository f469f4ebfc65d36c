import { sayPrice, splitPrice } from './price';

it.each([
  [29.99, '29', '99'],
  [19.999, '19', '99'],
  [1.5, '1', '50'],
  [2.05, '2', '05'],
  [10, '10', '00'],
  [0, '0', '00'],
  [29.99 - 20, '9', '99'],
  [-12.5, '-12', '50'],
  [-0.5, '-0', '50'],
  [-0.001, '0', '00'],
])('%d is %s€%s', (amount, units, cents) => {
  expect(splitPrice(amount)).toEqual({ units, cents });
});

it.each([
  [29.99, { period: 'mois' }, '29€99 / mois'],
  [10, {}, '10€'],
  [9.99, { hideCents: true }, '9€'],
  [4.5, { mention: '*' }, '4€50*'],
])('%d with %j is spoken as %s', (amount, details, speech) => {
  expect(sayPrice(amount, details)).toBe(speech);
});
