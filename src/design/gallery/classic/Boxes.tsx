/*
 * Builds the captioned examples for block-level containers: boxes, accordions, a disclaimer, a
 * card, a hero, info blocks and floating buttons. Most entries are written out by hand, but the
 * accordion contents come from a local helper and the info blocks are generated from the statuses
 * the edition exposes. The result is a flat array that depends only on the edition passed in and
 * on one imported background image.
 */
import { nerioBackground } from '../../backgrounds';
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;

export const boxes = (edition: Classic): Specimen[] => {
  const { Box, BoxContent, BoxFooter, BoxHeader, Text, Title, View } = edition;
  // The edition is destructured in groups purely for readability; all these names come from the
  // same object.
  const { Accordion, AccordionBody, AccordionHeader, AccordionItem, Disclaimer } = edition;
  const { Card, CardContent, CardImage, Hero, Button, Fab } = edition;
  // InfoBlockStatus is an object read at run time, not a component. Its values drive the generated
  // info blocks below, so a status added to it in the edition gains an example with no change
  // here.
  const { InfoBlock, InfoBlockAction, InfoBlockContent, InfoBlockHeader, InfoBlockStatus } = edition;
  // Gives the accordion examples the same two entries, varied through flags. The first entry gets
  // active true and the second false. flags is spread after active, so an active key inside it
  // would win for both entries. The titles serve as keys and must stay distinct.
  const items = (flags: object) =>
    ['Livraison à domicile', 'Point relais'].map((title, index) => (
      <AccordionItem key={title} active={index === 0} {...flags}>
        <AccordionHeader>{title}</AccordionHeader>
        <AccordionBody>Comptez deux jours ouvrés après la confirmation de votre commande.</AccordionBody>
      </AccordionItem>
    ));
  // The boxed accordion sets boxed on the parent as well as on its items, whereas the paddingless
  // one puts its flags on the items alone. Info blocks are spread into the outer array so that
  // each becomes an entry of its own: one per status, then a last one for undefined, which shows
  // the header without a status. The Specimen annotation on that callback matters, because without
  // it TypeScript would infer a loose array of strings and elements instead of a caption and
  // element pair.
  return [
    [
      'Box, BoxHeader, BoxFooter',
      <Box background="WHITE">
        <BoxHeader centered help="2 colis">
          Commande du 5 août
        </BoxHeader>
        <BoxContent>
          <Text>Répéteur Wi-Fi</Text>
        </BoxContent>
        <BoxFooter backgroundColor="GREY_LIGHT">Livrée le 7 août</BoxFooter>
      </Box>,
    ],
    [
      'Box leftBorder, skeleton',
      <View style={{ gap: 16 }}>
        <Box background="GREY_LIGHT" leftBorder="SECONDARY" shadowless onClick={nothing} markup="a">
          <BoxContent>
            <Text>Une commande à suivre</Text>
          </BoxContent>
        </Box>
        <Box skeleton>
          <BoxContent>
            <Text>Une commande à suivre</Text>
          </BoxContent>
        </Box>
      </View>,
    ],
    ['Accordion', <Accordion>{items({})}</Accordion>],
    ['Accordion boxed, bordered', <Accordion boxed>{items({ boxed: true, bordered: true })}</Accordion>],
    ['Accordion inverted', <Accordion inverted>{items({})}</Accordion>],
    [
      'Accordion paddingless',
      <Accordion>{items({ boxed: true, inverted: true, paddingless: true })}</Accordion>,
    ],
    ['Disclaimer', <Disclaimer title="Mentions légales">Offre soumise à conditions.</Disclaimer>],
    [
      'Card',
      <Card>
        <CardImage src={nerioBackground} />
        <CardContent
          titleSup="Nouveauté"
          title="Répéteur Wi-Fi"
          text="Le Wi-Fi dans toute la maison, jusqu’au fond du jardin."
          buttonText="Découvrir"
          buttonVariant="SECONDARY"
          buttonClick={nothing}
        />
      </Card>,
    ],
    [
      'Hero',
      <Hero
        variant="SECONDARY"
        overlap={[
          <Box key="box" style={{ width: 'auto', marginHorizontal: 24 }}>
            <BoxContent>
              <Title>Au bord du bandeau</Title>
              <Text>Ce bloc déborde de l’en-tête.</Text>
              <Text>La suite de la page lui fait de la place.</Text>
            </BoxContent>
          </Box>,
        ]}
      >
        <Title level="ONE" inverted typo="has-text-centered">
          Bienvenue
        </Title>
      </Hero>,
    ],
    ...[...Object.values(InfoBlockStatus), undefined].map((status): Specimen => [
      `InfoBlock ${status ?? ''}`,
      <InfoBlock key={status}>
        <InfoBlockHeader status={status}>Une information</InfoBlockHeader>
        <InfoBlockContent>Ce qui s’est passé, et ce que cela change.</InfoBlockContent>
        <InfoBlockAction>
          <Button variant="SECONDARY">Retour à l’accueil</Button>
        </InfoBlockAction>
      </InfoBlock>,
    ]),
    [
      'Fab',
      <View style={{ gap: 16 }}>
        <Fab iconName="tsr-chat" accessibilityLabel="Écrire" onClick={nothing} />
        <Fab iconName="tsr-chat" extended onClick={nothing}>
          Écrire
        </Fab>
      </View>,
    ],
  ];
};
