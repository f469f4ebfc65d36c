import type { Page } from './Chapter';
import { boxes } from './pages/Boxes';
import { buttons } from './pages/Buttons';
import { icons } from './pages/Icons';
import { layout } from './pages/Layout';
import { texts } from './pages/Texts';

/** One row for each group of components. */
export const pages: Page[] = [
  { name: 'Textes', specimens: texts },
  { name: 'Icônes', specimens: icons },
  { name: 'Boutons', specimens: buttons },
  { name: 'Mise en page', specimens: layout },
  { name: 'Boîtes', specimens: boxes },
];
