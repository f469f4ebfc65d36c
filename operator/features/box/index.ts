import type { Feature } from '../Feature';
import { boxAtHome } from './atHome';
import { house } from './controls';
import { boxFromAfar } from './fromAfar';

export const box: Feature = {
  backends: {
    'mabox.kubo.example': [boxAtHome],
    'box.valmorin.example': [boxFromAfar],
    'maison.example': [house],
  },
};
