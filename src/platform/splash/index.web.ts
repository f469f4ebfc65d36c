import { note } from '../standIn/outsideWorld';
import type { Splash } from './types';

/** The page may hold such a picture, as an element with the id `splash`. */
export const splash: Splash = {
  hide() {
    note('splash', 'hide');
    const picture = globalThis.document?.getElementById('splash');
    if (!picture) return;
    const fading = picture.animate({ opacity: [1, 0] }, { duration: 400, fill: 'forwards' });
    fading.onfinish = () => picture.remove();
  },
};
