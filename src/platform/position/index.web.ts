import { permissions } from '@/platform/permissions';

import { kept } from '../standIn/kept';
import { note, offer } from '../standIn/outsideWorld';
import type { Coordinates, Position } from './types';

/** At first, in the middle of Nantes. */
const phone = kept<{ place: Coordinates | null }>('position', {
  place: { latitude: 47.2184, longitude: -1.5536 },
});

export const position: Position = {
  async current() {
    note('position', 'current');
    if ((await permissions.status('location')) !== 'granted') throw new Error('The location is not allowed');
    const { place } = phone.read();
    if (!place) throw new Error('The phone found no position');
    return place;
  },
};

/** `window.device.moveTo({ latitude: 45.76, longitude: 4.84 })`; null for a phone that can't tell where it is. */
offer('moveTo', (place: Coordinates | null) => phone.change({ place }));
