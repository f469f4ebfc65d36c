import {
  alphabeticOrder,
  capitalizeEachFirstLetterAndMinimize,
  capitalizeFirstLetterAndMinimize,
  formatLabel,
  hasLetter,
  isEmail,
  removeAccentDiacritic,
  removeSpaces,
} from './texts';

test('names', () => {
  expect(capitalizeFirstLetterAndMinimize('élodie MARIE')).toBe('Élodie marie');
  expect(capitalizeEachFirstLetterAndMinimize("JEAN-PIERRE d'artagnan")).toBe("Jean-Pierre D'Artagnan");
  expect(['Zoé', 'Élodie', 'Eric'].sort(alphabeticOrder)).toEqual(['Élodie', 'Eric', 'Zoé']);
});

test('cleaning', () => {
  expect(removeSpaces('06\u00a012 34\u202f56')).toBe('06123456');
  expect(removeSpaces(undefined)).toBeUndefined();
  expect(removeAccentDiacritic('Être forcément là, ça')).toBe('Etre forcement la, ca');
  expect(formatLabel('alerte_réseau.mobile').join('')).toBe('AlerteReseauMobile');
});

test.each([
  ['Réunion', true],
  ['É', true],
  ['/ 12, ', false],
  ['', false],
])('"%s" holds a letter: %s', (text, holds) => {
  expect(hasLetter(text)).toBe(holds);
});

test.each([
  ['ana.petit+box@courriel.valmorin.example', true],
  ['ana@valmorin', false],
  ['ana@valmorin..example', false],
  ['ana petit@valmorin.example', false],
  ['0612345678', false],
])('%s is an e-mail address: %s', (text, is) => {
  expect(isEmail(text)).toBe(is);
});
