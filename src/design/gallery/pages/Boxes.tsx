/*
 * Shows the application's boxes, cards, heroes and image as a fixed list of captioned elements.
 * The one image imported from the application stands behind every specimen that needs a picture,
 * and a small helper makes the plain boxes, which appear both alone and as the overlapping
 * elements of the heroes.
 */
import {
  Box,
  BoxContent,
  BoxFooter,
  Card,
  CardContent,
  CardImage,
  Column,
  Columns,
  Hero,
  Image,
  nerioBackground,
  Text,
  Title,
} from '../../app';
import type { Specimen } from '../Chapter';

/**
 * Handler for the specimens that must be pressable without leading anywhere.
 */
const nothing = () => undefined;
/**
 * Makes a box whose title is the argument and whose body is always the same single line, so boxes
 * set side by side differ by their title alone. It is used for the first specimen and for the
 * three boxes overlapping the heroes.
 */
const box = (text: string) => (
  <Box>
    <BoxContent>
      <Title level="THREE">{text}</Title>
      <Text>Un contenu qui tient sur une ligne.</Text>
    </BoxContent>
  </Box>
);

/**
 * The captions name the props on display. In the active and fullheight pair, the second column has
 * the longer text on purpose: fullheight can be seen only when the neighbour is the taller of the
 * two. The heroes likewise form a pair, one element over an image of height 150 and two elements
 * over a plain variant.
 */
export const boxes: Specimen[] = [
  ['Box', box('Ma ligne')],
  [
    'Box onClick, BoxFooter',
    <Box onClick={nothing}>
      <BoxContent>
        <Text>Un appui n’importe où ouvre la suite.</Text>
      </BoxContent>
      <BoxFooter backgroundColor="INFO_FADE">Dernière mise à jour à 12 h 30</BoxFooter>
    </Box>,
  ],
  [
    'Box active, shadowless, fullheight',
    <Columns>
      <Column size={6}>
        <Box active fullheight>
          <BoxContent>
            <Text>Choisie</Text>
          </BoxContent>
        </Box>
      </Column>
      <Column size={6}>
        <Box shadowless backgroundColor="MAIN_FADE">
          <BoxContent>
            <Text>Sans ombre, et plus haute que sa voisine, qui suit.</Text>
          </BoxContent>
        </Box>
      </Column>
    </Columns>,
  ],
  [
    'BoxContent backgroundSrc',
    <Box>
      <BoxContent backgroundSrc={nerioBackground}>
        <Title level="TWO" inverted>
          Sur une image
        </Title>
      </BoxContent>
    </Box>,
  ],
  [
    'Card',
    <Card>
      <CardImage src={nerioBackground} />
      <CardContent
        titleSup="Nouveauté"
        title="Répéteur Wi-Fi"
        text="Le Wi-Fi dans toute la maison, jusqu’au fond du jardin."
        buttonText="Découvrir"
        buttonClick={nothing}
        onClick={nothing}
      />
    </Card>,
  ],
  [
    'Card horizontal',
    <Card horizontal>
      <CardImage src={nerioBackground} size={6} />
      <CardContent>
        <Text>Un contenu libre</Text>
      </CardContent>
    </Card>,
  ],
  [
    'Hero, un élément',
    <Hero backgroundSrc={nerioBackground} backgroundHeight={150} overlap={[box('Au bord du bandeau')]}>
      <Title level="ONE" inverted typo="has-text-centered">
        Bienvenue
      </Title>
    </Hero>,
  ],
  [
    'Hero, deux éléments',
    <Hero variant="MAIN" overlap={[box('En dessous'), box('À cheval')]}>
      <Title level="ONE" inverted typo="has-text-centered">
        Bienvenue
      </Title>
    </Hero>,
  ],
  ['Image', <Image src={nerioBackground} width={120} height={90} align="ALIGNED_CENTER" alt="Des cercles" />],
];
