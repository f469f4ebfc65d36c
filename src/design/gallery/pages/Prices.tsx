/*
 * Lines up prices, countdowns and sliders in their variants. The price specimens are mostly
 * generated from the list of levels, while the deadlines, the dark background and the slides are
 * made once, when the module loads, and shared or passed in from there.
 */
import { View } from 'react-native';

import {
  Box,
  BoxContent,
  ContentSize,
  Countdown,
  CountdownFormat,
  getColorStyle,
  Price,
  PriceLevel,
  Rows,
  Slider,
  SliderItem,
  Text,
} from '../../app';
import type { Specimen } from '../Chapter';

const levels = [1, 2, 3, 4, 5, 6, 7] satisfies PriceLevel[];
/**
 * Counts from the moment the module loads, not from when the specimen is seen: 0.025 hours are
 * 90,000 milliseconds, so those countdowns start near 1 min 30 s and may already be over later on.
 */
const later = (hours: number) => new Date(Date.now() + hours * 3_600_000);
const dark = { padding: 16, gap: 16, backgroundColor: getColorStyle('MAIN') };

/**
 * Both sliders below draw these same elements. The second slide alone has a longer text, which
 * makes the difference in height visible.
 */
const slides = ['Une', 'Deux', 'Trois', 'Quatre'].map((name) => (
  <SliderItem key={name}>
    <Box>
      <BoxContent>
        <Text>{name}</Text>
        {name === 'Deux' && <Text>Une diapositive plus haute que les autres, qui prennent sa hauteur</Text>}
      </BoxContent>
    </Box>
  </SliderItem>
));

/**
 * `PriceLevel[level]` reads the member's name back from its number. The old amounts skip the first
 * level, so they run from 2 to 7.
 */
export const prices: Specimen[] = [
  ...levels.map((level): Specimen => [
    `Price ${PriceLevel[level]}`,
    <Price amount={29.99} period="mois" level={level} />,
  ]),
  ...levels
    .slice(1)
    .map((level): Specimen => [
      `oldAmount ${PriceLevel[level]}`,
      <Price amount={19.99} oldAmount={29.99} level={level} />,
    ]),
  ['oldAmount seul', <Price oldAmount={29.99} period="mois" level={3} />],
  ['overline, hideCents, mention', <Price amount={12} hideCents mention="*" overline="à partir de" />],
  ['Remboursement, à droite', <Price amount={-0.5} level={5} align="ALIGNED_END" />],
  [
    'inverted',
    <View style={dark}>
      <Price amount={19.99} oldAmount={29.99} period="mois" level={3} inverted />
      <Countdown deadline={later(26)} inverted />
    </View>,
  ],
  [
    'Countdown',
    <Rows gap={16}>
      {Object.values(CountdownFormat).map((format) => (
        <Countdown key={format} deadline={later(0.025)} format={format} />
      ))}
    </Rows>,
  ],
  ['small, centered', <Countdown deadline={later(0.025)} format="mm-ss" small centered />],
  [
    'Slider showNextSlide, doted',
    <Slider showNextSlide doted>
      {slides}
    </Slider>,
  ],
  [
    'contentSize, bars',
    <Slider contentSize={ContentSize.LARGE} showNextSlide bars>
      {slides}
    </Slider>,
  ],
];
