import { getClassicTextClassName, getTypographyBoldClassName, getVariantClassName } from './names';
import { getColorStyle, grayscale } from './theme';

it.each([
  ['FONT', '#25465f'],
  ['BACKGROUND', '#fff'],
  ['transparent', 'transparent'],
  ['constructor', ''],
  [undefined, ''],
])('the token %s gives "%s"', (token, color) => {
  expect(getColorStyle(token)).toBe(color);
});

it('turns a colour into a lighter grey', () => {
  expect([grayscale('#25465f'), grayscale('#fff')]).toEqual(['#6f6f6f', '#ffffff']);
});

it('names classes by members, and knows no other name', () => {
  expect(getTypographyBoldClassName('TEXT_WEIGHT_NORMAL')).toBe('has-text-weight-normal');
  expect(getTypographyBoldClassName('has-text-weight-normal')).toBeUndefined();
  expect(getClassicTextClassName('GREY_LIGHT')).toBe('text-grey-light');
  expect([getVariantClassName('GHOST'), getVariantClassName('toString')]).toEqual(['ghost', '']);
});
