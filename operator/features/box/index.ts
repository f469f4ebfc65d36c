/*
 * Assigns a host name to each backend: the box at home, the remote box and the house.
 */
import type { Feature } from '../Feature';
import { boxAtHome } from './atHome';
import { house } from './controls';
import { remoteBox } from './remoteBox';

export const box: Feature = {
  backends: {
    'mabox.kubo.example': [boxAtHome],
    'box.valmorin.example': [remoteBox],
    'maison.example': [house],
  },
};
