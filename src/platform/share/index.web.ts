import { note } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import type { Share } from './types';

const copy = 'Copier';

/** The text may hold a password, so it stands in the sheet and not in the journal. */
export const share: Share = {
  async text(text) {
    note('share', 'text');
    const pressed = await showSystemDialog({ title: 'Partager', text, buttons: ['Fermer', copy] });
    if (pressed === copy) await navigator.clipboard.writeText(text);
  },
};
