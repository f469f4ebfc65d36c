/*
 * Checks the banner template at two levels: the markup parser and the background rules are called
 * directly, and whole banners are rendered from raw records to see which prices and words come
 * out.
 */
import { render, screen } from '@testing-library/react-native';

import { readBanner } from '../ShopBannerRecord';
import { AppMobileNative } from './AppMobileNative';
import { backgroundColorOf, backgroundImageOf } from './looks';
import { parseMarkdownText } from './parseMarkdownText';

/**
 * Passes the record through readBanner, as the feed does, so that cases may hold amounts as text
 * or values of a wrong kind.
 */
const show = (record: Record<string, unknown>) =>
  render(<AppMobileNative data={readBanner(record)} onClickBanner={jest.fn()} />);

// Square brackets mark the bold runs. In the fourth case the first semicolon is dropped, but the
// unclosed stars take the rest of the text as it stands, with its semicolon and :espace:.
test.each([
  ['**gras**;', '[gras]'],
  ['a:espace:b \\*', 'ab *'],
  ['**\\*note;**', '[* note;]'],
  ['a;**b;:espace:', 'a**b;:espace:'],
  ['****', '[]'],
])('the markup %s reads %s', (markup, expected) => {
  const runs = parseMarkdownText(markup).map(({ text, isBold }) => (isBold ? `[${text}]` : text));
  expect(runs.join('')).toBe(expected);
});

test.each([
  ['img', { background_choice_img_kv: 'background_choice_kv_blue' }, 'kv-blue', '#F4F4F4'],
  ['img', { background_choice_img_kv: 'background_choice_kv_other' }, 'own', '#F4F4F4'],
  ['img', { background_choice_img_kv: 'summer' }, 'summer', '#F4F4F4'],
  ['img', { background_app: 'color' }, undefined, '#F4F4F4'],
  ['img_color', { background_app: 'image' }, 'own', undefined],
  ['img_color', { background_app: 'color' }, undefined, 'red'],
  ['color', { background_app: 'image' }, undefined, 'red'],
])('the background %s with %j is %s on %s', (choice, fields, stem, color) => {
  // Every case starts with a picture and a colour of its own, so an undefined result means that
  // the rules left them out, not that they were missing.
  const own = { background_img: 'own', background_color: 'red' };
  const data = { background_choice: `background_choice_${choice}`, ...own, ...fields };
  expect(backgroundImageOf(data)?.split('/').pop()).toBe(stem && `${stem}-background_app.webp`);
  expect(backgroundColorOf(data)).toBe(color);
});

// Each case starts from a price of 19.99. The last one names a member that plain objects inherit,
// which must not be taken for a layout.
test.each([
  ['price_stricked', { price_striked_value: 29.5 }, ['29€50 / mois', '19€99 / mois']],
  [
    'price_stricked',
    { price_striked_value: '29,50', price_value: '19.99' },
    ['29€50 / mois', '19€99 / mois'],
  ],
  ['price_stricked', { price_striked_value: 'non' }, ['19€99 / mois']],
  ['price_discount', {}, ['19€99']],
  ['price_discount_stamp', { price_discount_text: 'de remise' }, []],
  ['price_logo_only', {}, []],
  ['price_logo_price', {}, []],
  ['price_logo_price', { price_discount_value: 5 }, ['19€99 / mois']],
  ['price_stamp', {}, ['19€99 / mois']],
  ['price_stamp', { price_value: 19 }, ['19€ / mois']],
  ['price_stricked_stamp', { price_discount_value: 30 }, ['30€00 / mois', '19€99 / mois']],
  ['constructor', {}, []],
])('%s with %j shows the prices %j', (price_type, fields, expected) => {
  show({ price_type, price_value: 19.99, price_period: '/mois', ...fields });
  // The order and the number of prices count too: a former price has to come before the current
  // one.
  const prices = screen.queryAllByTestId(/^\d+€/);
  expect(prices).toMatchObject(expected.map((testID) => ({ props: { testID } })));
});

// The object is dropped, and the number 3 becomes the text '3', on which the search for a location
// still works.
test('fields of a wrong kind cost nothing but themselves', () => {
  show({
    title: { a: 1 },
    title_choice_icon: 'title_txt',
    image_src: 'a',
    image_location: 3,
    mentions: 'Lu',
  });
  expect(screen.getByText('Lu')).toBeTruthy();
});

test('a decimal number is written as the French do', () => {
  show({ price_type: 'price_discount', price_discount_value: 20.5, price_discount_text: 'de remise' });
  expect(screen.getByText('20,5')).toBeTruthy();
});
