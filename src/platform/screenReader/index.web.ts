import { note } from '../standIn/outsideWorld';
import type { ScreenReader } from './types';

/** In milliseconds: a screen reader may end its sentence first. */
const patience = 5000;

/** Takes no room, and can still be read. */
const outOfSight = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';

export const screenReader: ScreenReader = {
  say(words) {
    note('screenReader', 'say', words);
    if (!globalThis.document) return;
    const region = Object.assign(document.createElement('div'), { role: 'alert', textContent: words });
    region.style.cssText = outOfSight;
    document.body.append(region);
    setTimeout(() => region.remove(), patience);
  },
};
