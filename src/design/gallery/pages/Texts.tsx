/*
 * Shows the typography: texts, titles, headlines and links, in their levels, weights, alignments
 * and colours. Levels and colours come from the exported lists where there is one, so a new member
 * gets its specimen without a change here. One sentence is reused throughout, which lets the
 * styles be compared on equal words.
 */
import { Headline, Link, Section, Text, TextLevels, Title, TitleLevels, TypographyColor } from '../../app';
import type { Specimen } from '../Chapter';

/**
 * Has the spots where a line should not end: inside the quotation marks, before the colon and
 * before the euro sign. `keepTogether` in the helpers replaces just these spaces by no-break ones.
 */
const sentence = 'Votre forfait « Évasion » est à jour : 29,99 € le 5 août.';
/**
 * Gives links a handler, so they are drawn as pressable ones, without going anywhere.
 */
const nothing = () => undefined;

/**
 * The sentence is doubled for the specimen of one line, to make it long enough to be cut. White
 * text alone gets a dark background; for the other colours the condition gives `false`, which a
 * style ignores. The levels of `Headline` are written out by hand, so a new one must be added
 * here.
 */
export const texts: Specimen[] = [
  ...Object.values(TextLevels).map((level): Specimen => [
    `Text ${level}`,
    <Text key={level} level={level}>
      {sentence}
    </Text>,
  ]),
  ['Text medium', <Text typo="has-text-weight-medium">{sentence}</Text>],
  ['Text semibold, centré', <Text typo={['has-text-weight-semibold', 'has-text-centered']}>{sentence}</Text>],
  ['Text à droite', <Text typo="has-text-right">{sentence}</Text>],
  ['Text une ligne', <Text numberOfLines={1}>{sentence + sentence}</Text>],
  [
    'Text, couleurs',
    Object.entries(TypographyColor).map(([name, color]) => (
      <Text key={name} typo={color} style={color === 'has-text-white' && { backgroundColor: '#25465f' }}>
        {name}
      </Text>
    )),
  ],
  [
    'Text skeleton',
    <Text level="ONE" skeleton>
      {sentence}
    </Text>,
  ],
  [
    'Text onClick',
    <Text link onClick={nothing}>
      Afficher la suite
    </Text>,
  ],
  ...Object.values(TitleLevels).map((level): Specimen => [
    `Title ${level}`,
    <Title key={level} level={level}>
      Ma consommation à l’étranger
    </Title>,
  ]),
  [
    'Title suptitle, subtitle',
    <>
      <Title suptitle>Nouveauté</Title>
      <Title level="ONE">Le répéteur Wi-Fi</Title>
      <Title subtitle>Offert avec votre box</Title>
    </>,
  ],
  [
    'Title skeleton',
    <Title level="ONE" skeleton>
      Ma consommation
    </Title>,
  ],
  ...([1, 2, 3, 4, 5] as const).map((level): Specimen => [
    `Headline ${level}`,
    <Headline key={level} level={level}>
      Bonjour Éloïse !
    </Headline>,
  ]),
  ['Link', <Link onClick={nothing}>Éditer mes coordonnées</Link>],
  [
    'Link centré, icône',
    <Link onClick={nothing} typo="has-text-centered" iconName="tsr-arrow-right">
      Voir mes factures
    </Link>,
  ],
  [
    'Link inline',
    <Text level="ONE">
      Le détail se trouve dans{' '}
      <Link inline level="ONE" onClick={nothing}>
        la brochure tarifaire des offres mobiles en vigueur
      </Link>{' '}
      et sur votre facture.
    </Text>,
  ],
  [
    'Sur fond sombre',
    <Section backgroundColor="MAIN">
      <Title level="ONE" inverted>
        Titre
      </Title>
      <Text inverted typo="has-text-weight-semibold">
        {sentence}
      </Text>
      <Link inverted onClick={nothing}>
        En savoir plus
      </Link>
    </Section>,
  ],
];
