import { buildParams } from './postedForm';

test.each([
  [undefined, ''],
  [[], ''],
  [
    [
      { nom: 'a', valeur: '1' },
      { nom: 'b', valeur: '2' },
    ],
    'a=1&b=2',
  ],
  [[{ nom: 'a', valeur: null }, { valeur: 'nameless' }], 'a='],
  [[{ nom: 'a&b', valeur: 'x+y= %41é' }], 'a%26b=x%2By%3D%20%2541%C3%A9'],
])('the fields %j are posted as "%s"', (fields, body) => {
  expect(buildParams(fields)).toBe(body);
});
