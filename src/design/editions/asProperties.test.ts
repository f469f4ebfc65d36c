/*
 * Feeds attributes as outside content may write them and compares what is left after reading.
 * `toStrictEqual` also tells a missing key from one that is undefined, so a refused value has to
 * vanish together with its name.
 */
import { asProperties } from './asProperties';

// Each row pairs the attributes with the expected properties. The same text may fare differently
// by name: "false" becomes a flag for `checked` but stays a text for `label`, and `top` takes
// "true" although `bottom` beside it is a number.
it.each([
  [
    { maxLength: '5', size: '16', width: '50%' },
    { maxLength: 5, size: 16, width: '50%' },
  ],
  [
    { amount: '12,99', oldAmount: 'offert', percent: '40', bottom: '16', top: 'true' },
    { amount: 12.99, percent: 40, bottom: 16, top: true },
  ],
  [{ count: 'many', max: '', pageSize: null, label: null }, {}],
  [
    { checked: 'false', tile: 'true', disabled: 'disabled' },
    { checked: false, tile: true, disabled: true },
  ],
  [
    { label: 'false', checked: 'a', code: 1234, level: 'ONE' },
    { label: 'false', checked: 'a', code: '1234', level: 'ONE' },
  ],
  [{ data: 'Lyon', style: 'color: red', matching: 'all', iconName: {} }, {}],
  [
    { title: { fr: 'Titre' }, description: ['Text', {}], checked: ['a', {}], matrix: [1, []], arrow: 0 },
    { checked: ['a'], matrix: [[]], arrow: false },
  ],
  [
    { role: 7, accessibilityRole: 'lien', pointerEvents: 'all', focusable: 'yes', multiline: 'yes' },
    { role: '7', multiline: true },
  ],
  [
    { style: { opacity: '0.5', width: '50%', fontWeight: 700, color: 'red', marginTop: 4 } },
    { style: { opacity: 0.5, width: '50%', fontWeight: '700', color: 'red', marginTop: 4 } },
  ],
  [{ style: { borderWidth: '1px', fontSize: 0, transform: [{ scale: 'big' }], color: {} } }, { style: {} }],
])('%j from outside is %j', (attributes, properties) =>
  expect(asProperties(attributes)).toStrictEqual(properties),
);
