/*
 * Checks how prices are cut into euros and cents, read aloud, styled and struck through, and which
 * colours and display names an edition gives its plan parts. A price is drawn from a row of
 * properties and then found by its text, its spoken label or its test id. The edition's name
 * matters only to the display names.
 */
import { render, screen } from '@testing-library/react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

inEveryEdition(({ Price, PricingPlanfooter, PricingPlanSticker, ToasterProvider }, name) => {
  it.each([
    [{ amount: 12.5, showCents: true, period: 'mois' }, '12€50/mois', '12€50 / mois'],
    [{ amount: 12.5, showCents: true, period: 'mois', inline: true }, '12€50 / mois', '12€50 / mois'],
    [{ amount: 12.99, mention: '*' }, '12€*', '12€*'],
    [{ amount: '12', showCents: true }, '12€00', '12€00'],
    [{ amount: 0 }, '0€', '0€'],
    [{ amount: -0.5, showCents: true }, '-0€50', '-0€50'],
    [{ amount: 29.99 - 20, showCents: true }, '9€99', '9€99'],
    [{ amount: 19.999, showCents: true, suptitle: 'Dès' }, 'Dès19€99', '19€99'],
    [{ amount: 9, period: 'mois', tagAmount: -2 }, '9€/mois-2 €', '9€ / mois'],
    [{ amount: 9, period: 'mois', tagAmount: -2, tagSymbol: '€' }, '9€/mois-2 € /mois', '9€ / mois'],
  ])('%j reads %s', (props, text, speech) => {
    // Cents are cut, not rounded: 19.999 reads 19€99. Yet 29.99 - 20 is 9.989999999999998 in
    // floating point and must read 9€99, so cutting alone is not enough. An amount of -0.5 keeps
    // its sign although its whole part is zero. Tag and suptitle are shown but not spoken.
    render(<Price {...props} />);
    expect(screen.root).toHaveTextContent(text);
    // The spoken text serves as label and as test id, and both must sit on the same element.
    expect(screen.getByLabelText(speech)).toBe(screen.getByTestId(speech));
  });

  it.each([undefined, NaN, '', 'gratuit'])('draws no price for %p', (amount) => {
    // The period is given to show that it disappears along with the amount. The empty text needs
    // care, since Number('') is 0 and 0 is a price that is drawn.
    render(<Price amount={amount} period="mois" />);
    expect(screen.root).toHaveTextContent('');
  });

  it.each([
    [{}, { fontSize: 44, color: '#25465F', fontFamily: 'valmorin_read_semibold' }],
    [
      { level: '5', variant: 'main-price' },
      { fontSize: 28, color: '#0C7B91' },
    ],
    [
      { level: 6, huge: true },
      { fontSize: 45, fontFamily: 'valmorin_read_regular' },
    ],
    [{ striked: true }, { color: '#4A667B' }],
    [{ striked: true, variant: 'main-price' }, { color: '#317D8D' }],
    [{ striked: true, alert: 'ERROR' }, { color: '#D42D02' }],
    [{ striked: true, alert: 'ERROR', inverted: true }, { color: '#b0b0b0' }],
  ])('a price with %j is written in %j', (props: object, style) => {
    // Later rows show which property wins: huge sets its size despite a level, an alert recolours
    // a struck price, and inverted overrides that alert.
    render(<Price amount={12} {...props} />);
    expect(screen.getByText('12')).toHaveStyle(style);
  });

  it.each([
    [{ level: 1, showCents: true }, -15],
    [{ level: 1 }, -17],
    [{ showCents: true }, -15],
    [{ level: 9, showCents: true }, -20],
    [{ huge: true }, -16],
    [{ huge: true, inline: true }, -10],
  ])('a former price with %j is struck at %s degrees', (props: object, slope) => {
    // A negative angle rises to the right. Cents make the strike flatter, from -17 to -15 degrees
    // at level 1, and so does inline for a huge price, from -16 to -10.
    render(<Price amount={12} striked {...props} />);
    expect(screen.getByTestId('price-strike')).toHaveStyle({ transform: [{ rotate: `${slope}deg` }] });
  });

  it.each([
    ['SECONDARY', '#FFFFFF'],
    [undefined, '#25465f'],
  ] as const)("a plan's sticker on %s is written in %s", (background, color) => {
    render(<PricingPlanSticker background={background}>Conseillé</PricingPlanSticker>);
    expect(screen.getByText('Conseillé')).toHaveStyle({ color });
  });

  it('shows tools the names that the edition has always had', () => {
    // These three editions export other components under the common names. An export alias does
    // not change a component's displayName, so the difference remains visible here.
    const earlier = ['offerChange', 'restitution', 'remoteContent'].includes(name);
    expect([PricingPlanfooter, PricingPlanSticker, ToasterProvider].map((one) => one.displayName)).toEqual([
      'PricingPlanfooter',
      earlier ? 'PricingPlanStickerNative' : 'PricingPlanSticker',
      earlier ? 'Toaster' : 'ToasterProvider',
    ]);
  });
});
