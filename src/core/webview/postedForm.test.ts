import { buildParams, fieldsOf } from './postedForm';

test.each([
  [undefined, '', []],
  [[], '', []],
  [
    [
      { nom: 'a', valeur: '1' },
      { nom: 'b', valeur: '2' },
    ],
    'a=1&b=2',
    [
      ['a', '1'],
      ['b', '2'],
    ],
  ],
  [[{ nom: 'a', valeur: null }, { valeur: 'nameless' }], 'a=', [['a', '']]],
  [[{ nom: 'sign%C3%A9', valeur: 'x%2By%3D+%2541' }], 'sign%C3%A9=x%2By%3D+%2541', [['signé', 'x+y= %41']]],
])('the fields %j are posted as "%s", which stands for %j', (fields, body, meant) => {
  expect(buildParams(fields)).toBe(body);
  expect(fieldsOf(body)).toEqual(meant);
});
