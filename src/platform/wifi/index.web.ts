import { reachable } from '@/platform/addresses';

import { note, play } from '../standIn/outsideWorld';
import type { Wifi } from './types';

let isHeld = false;

/** The local operator plays the house: it checks the name and the key, and from then on the phone is at home. */
export const wifi: Wifi = {
  async join(name, key) {
    note('wifi', 'join', name);
    const request = { method: 'POST', body: JSON.stringify({ name, key }) };
    const response = await fetch(reachable('https://maison.example/join'), request);
    const { isJoined } = (await response.json()) as { isJoined?: boolean };
    if (!isJoined) throw new Error('The network was not joined');
    isHeld = true;
    play('network', { type: 'wifi' });
  },
  isHeld: () => isHeld,
  async release() {
    if (isHeld) note('wifi', 'release');
    isHeld = false;
  },
};
