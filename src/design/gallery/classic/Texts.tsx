/*
 * Builds the typography specimens (texts, titles, headline and links) from the components of the
 * edition it receives. Colours are read from the edition's own TypographyColor, so a colour added
 * there gets a sample without a change here.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

/**
 * Gives the links a press handler that does nothing.
 */
const nothing = () => undefined;

/**
 * The colour test looks at the value, not at the name printed, and is case-sensitive. A value
 * containing "white" or "light" gets a dark background so that it stays legible; for the others
 * the expression is false and no style is added.
 */
export const texts = ({ Text, Title, Headline, Link, Section, TypographyColor }: Classic): Specimen[] => [
  ['Text', <Text>Votre commande est en route.</Text>],
  [
    'Text, couleurs',
    Object.entries(TypographyColor).map(([name, color]) => (
      <Text key={name} typo={color} style={/white|light/.test(color) && { backgroundColor: '#25465f' }}>
        {name}
      </Text>
    )),
  ],
  [
    'Title suptitle, subtitle',
    <>
      <Title suptitle>Nouveauté</Title>
      <Title level="ONE">Le répéteur Wi-Fi</Title>
      <Title subtitle>Offert avec votre box</Title>
    </>,
  ],
  ['Headline', <Headline level={3}>Bonjour Éloïse !</Headline>],
  [
    'Link',
    <>
      <Link onClick={nothing}>Suivre mon colis</Link>
      <Link tertiary onClick={nothing} iconName="tsr-arrow-right">
        Suivre mon colis
      </Link>
      <Text level="ONE">
        Le point de retrait est{' '}
        <Link inline level="ONE" onClick={nothing}>
          ouvert jusqu’à 19 h 30
        </Link>{' '}
        en semaine.
      </Text>
    </>,
  ],
  [
    'Sur fond sombre',
    <Section background="TERTIARY">
      <Title level="TWO" inverted>
        Titre
      </Title>
      <Text inverted typo="has-text-weight-semibold">
        Un texte lisible
      </Text>
      <Link inverted onClick={nothing}>
        En savoir plus
      </Link>
    </Section>,
  ],
];
