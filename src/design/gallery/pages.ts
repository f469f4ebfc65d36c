import type { Page } from './Chapter';
import { classicPages } from './classic/pages';
import { blockedCalls } from './pages/BlockedCalls';
import { boxes } from './pages/Boxes';
import { buttons } from './pages/Buttons';
import { choices } from './pages/Choices';
import { controls } from './pages/Controls';
import { fields } from './pages/Fields';
import { icons } from './pages/Icons';
import { layout } from './pages/Layout';
import { messages } from './pages/Messages';
import { overlays } from './pages/Overlays';
import { prices } from './pages/Prices';
import { progression } from './pages/Progression';
import { remoteContent } from './pages/RemoteContent';
import { screens } from './pages/Screens';
import { texts } from './pages/Texts';

/** One row for each group of components. */
export const pages: Page[] = [
  { name: 'Textes', specimens: texts },
  { name: 'Icônes', specimens: icons },
  { name: 'Boutons', specimens: buttons },
  { name: 'Champs', specimens: fields },
  { name: 'Cases et options', specimens: controls },
  { name: 'Prix, durées, diapositives', specimens: prices },
  { name: 'Mise en page', specimens: layout },
  { name: 'Boîtes', specimens: boxes },
  { name: 'Messages et étiquettes', specimens: messages },
  { name: 'Fenêtres', specimens: overlays },
  { name: 'Barres de choix', specimens: choices },
  { name: 'Progression', specimens: progression },
  { name: 'Écrans', specimens: screens },
  { name: 'Contenu distant', specimens: remoteContent },
  { edition: 'blockedCalls', name: 'Composants', specimens: blockedCalls },
  ...classicPages,
];
