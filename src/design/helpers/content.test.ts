/*
 * Pins down where `keepTogether` forbids a line to end, in plain texts, in mixed content and at
 * hyphens.
 */
import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text } from 'react-native';

import { keepTogether } from './content';

// The last test looks for the mark that the real `Unbroken` puts after a hyphen.
jest.unmock('@/design/helpers/Unbroken');

// An underscore stands for a no-break space. "3 mètres" has none, since the letter after the "m"
// shows that it is no unit.
test.each([
  ['Forfait 150 Go 5G', 'Forfait 150_Go 5G'],
  ['1 250,50 € par mois', '1_250,50_€ par mois'],
  [[80, ' % en 2 h'], '80_% en 2_h'],
  ['FORFAIT 250 GO', 'FORFAIT 250_GO'],
  ['Mot de passe « Box » oublié ?', 'Mot de passe «_Box_» oublié_?'],
  ['06 39 98 01 01', '06 39 98 01 01'],
  ['le 12 mars 2026 à 3 mètres', 'le 12 mars 2026 à 3 mètres'],
])('a line may end at the spaces of %j, but not inside a number or before a sign', (content, expected) => {
  expect(keepTogether(content)).toBe(expected.replaceAll('_', '\u00a0'));
});

// The `null` makes this more than text, so the pieces are treated one by one and the array is
// kept.
test('numbers stay whole in a sentence that holds more than words', () => {
  expect(keepTogether(['Passez à 200 Go', null])).toEqual(['Passez à 200\u00a0Go', null]);
});

test('a short word is not parted at its hyphen', () => {
  render(createElement(Text, { testID: 'text' }, keepTogether('Le Wi-Fi de mon rendez-vous, peut-être')));
  expect(screen.getByTestId('text')).toHaveTextContent(
    'Le Wi-_Fi de mon rendez-_vous, peut-être'.replaceAll('_', '\ufeff'),
    {
      normalizer: (text) => text,
    },
  );
});
