/*
 * Shows the components that inform the reader: alerts, accordions, lists, tags, stickers and
 * badges. Statuses and variants are taken from the application's enumerations, so each value gets
 * its own sample labelled with that value. One long sentence is reused as body text throughout,
 * which shows how each component wraps its lines. Everything is a fixed element; what opens or
 * closes does so inside the components, as no state is kept here.
 */
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  Alert,
  Badge,
  Icon,
  IconName,
  Link,
  List,
  ListItem,
  StatusState,
  Sticker,
  Tag,
  TagList,
  TagVariant,
  Text,
  VariantState,
} from '../../app';
import type { Specimen } from '../Chapter';

/**
 * Makes the links, the tag and the alert pressable without any effect.
 */
const nothing = () => undefined;
/**
 * Long enough to run over several lines on a phone. Some list items put a short phrase in front of
 * it, so that a one-line item stands next to one that wraps.
 */
const sentence = 'Votre dernière facture est arrivée : elle sera prélevée le 5 août sur votre compte.';

/**
 * The Sticker specimen merges TagVariant and VariantState into one object before listing the
 * values. A name found in both is then listed once, with the value from VariantState, which is
 * spread last; joining the two lists of values instead would repeat the shared ones and, as the
 * value is the React key, repeat keys too. Two different names with the same value would still
 * clash. The accordion shows an item open from the start, one with elements in place of strings,
 * and a disabled one. The last badges wrap no icon and so stand alone.
 */
export const messages: Specimen[] = [
  ...Object.values(StatusState).map((status): Specimen => [
    `Alert ${status}`,
    <Alert key={status} status={status} title="Facture disponible" description={sentence} />,
  ]),
  [
    'Alert onClick, titre seul',
    <Alert onClick={nothing} iconName={IconName.ESIM} title="Installer votre eSIM" />,
  ],
  [
    'Alert, contenu libre',
    <Alert
      status="WARNING"
      description={
        <>
          <Text>{sentence}</Text>
          <Link onClick={nothing}>Voir la facture</Link>
        </>
      }
    />,
  ],
  [
    'Accordion',
    <Accordion>
      <AccordionItem open id="first">
        <AccordionHeader>Comment suivre ma commande ?</AccordionHeader>
        <AccordionBody>{sentence}</AccordionBody>
      </AccordionItem>
      <AccordionItem id="second">
        <AccordionHeader>
          <Text level="ONE">Que faire si mon colis est endommagé ou incomplet à la livraison ?</Text>
        </AccordionHeader>
        <AccordionBody>
          <Text>{sentence}</Text>
          <Link onClick={nothing}>Nous contacter</Link>
        </AccordionBody>
      </AccordionItem>
      <AccordionItem disabled>
        <AccordionHeader>Indisponible (disabled)</AccordionHeader>
        <AccordionBody>{sentence}</AccordionBody>
      </AccordionItem>
    </Accordion>,
  ],
  [
    'List',
    <List>
      <ListItem>Une pièce d’identité en cours de validité</ListItem>
      <ListItem>{`Un relevé d’identité bancaire. ${sentence}`}</ListItem>
    </List>,
  ],
  [
    'List iconName',
    <List>
      <ListItem iconName={IconName.CHECK} status="SUCCESS">
        Appels illimités
      </ListItem>
      <ListItem iconName={IconName.CHECK} status="SUCCESS">
        {`120 Go en France métropolitaine. ${sentence}`}
      </ListItem>
    </List>,
  ],
  [
    'List title',
    <List>
      <ListItem title="Avant la livraison" description={sentence} />
      <ListItem title="Le jour même">
        <Text>{sentence}</Text>
      </ListItem>
    </List>,
  ],
  [
    'Tag',
    <TagList>
      <Tag label="Par défaut" />
      {Object.values(TagVariant).map((variant) => (
        <Tag key={variant} variant={variant} label={variant} iconName={IconName.CHECK_CIRCLE} />
      ))}
    </TagList>,
  ],
  [
    'Tag small, inverted, onClick',
    <TagList>
      {Object.values(TagVariant).map((variant) => (
        <Tag key={variant} small variant={variant} label={variant} iconName={IconName.LIGHTBULB_ON} />
      ))}
      <Tag inverted small variant="INFO" label="inverted" />
      <Tag small onClick={nothing} label="Mes droits" iconName={IconName.CHILDREN_ACCESS} />
    </TagList>,
  ],
  [
    'Sticker',
    <TagList>
      <Sticker label="Par défaut" />
      {Object.values({ ...TagVariant, ...VariantState }).map((variant) => (
        <Sticker key={variant} variant={variant} label={variant} />
      ))}
    </TagList>,
  ],
  [
    'Sticker small',
    <TagList>
      <Sticker small label="Offre famille" iconName={IconName.USERS_FAMILY} variant="INFO" />
      <Sticker small label="Nouveau" variant="ACCENT" />
    </TagList>,
  ],
  [
    'Badge',
    <TagList>
      <Badge position="TOP_RIGHT" status="WARNING">
        <Icon name={IconName.BELL} size="medium" />
      </Badge>
      <Badge position="TOP_RIGHT" status="INFO">
        <Icon name={IconName.BELL} size="medium" />
      </Badge>
      <Badge />
      <Badge variant="MAIN" />
      <Badge variant="ACCENT" />
    </TagList>,
  ],
];
