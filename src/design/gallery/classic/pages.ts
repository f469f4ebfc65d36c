/*
 * Turns the classic editions into gallery pages by crossing each edition with each group of
 * specimens. A group holds a function and not a finished list, because its elements have to be
 * built from the components of the edition in hand.
 */
import { classicEditions, type Classic } from '../../editions/all';
import type { Page, Specimen } from '../Chapter';
import { boxes } from './Boxes';
import { buttons } from './Buttons';
import { bars } from './Bars';
import { chat } from './Chat';
import { choices } from './Choices';
import { fields } from './Fields';
import { icons } from './Icons';
import { labels } from './Labels';
import { layout } from './Layout';
import { lists } from './Lists';
import { messages } from './Messages';
import { overlays } from './Overlays';
import { prices } from './Prices';
import { progression } from './Progression';
import { texts } from './Texts';

/** One row for each group of components; every edition of the older line shows all of them. */
const groups: [name: string, specimens: (edition: Classic) => Specimen[]][] = [
  ['Textes', texts],
  ['Icônes', icons],
  ['Boutons', buttons],
  ['Champs', fields],
  ['Cases et options', choices],
  ['Barres et pages', bars],
  ['Fenêtres', overlays],
  ['Messages', messages],
  ['Progression', progression],
  ['Prix', prices],
  ['Conversation', chat],
  ['Mise en page', layout],
  ['Boîtes', boxes],
  ['Étiquettes', labels],
  ['Listes et menus', lists],
];

/**
 * The editions form the outer loop, so all the groups of one edition come before the next edition
 * starts: two editions with the 15 groups above would give 30 pages. The specimen functions run
 * here, as the module loads, and the key of the edition becomes the page's edition label.
 */
export const classicPages: Page[] = Object.entries(classicEditions).flatMap(([edition, parts]) =>
  groups.map(([name, specimens]) => ({ edition, name, specimens: specimens(parts) })),
);
