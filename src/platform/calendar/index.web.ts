import { note } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import { withPermission } from './withPermission';

export const calendar = withPermission(async ({ title, notes, start, end }) => {
  note('calendar', 'addEvent', { title, notes, start: start.toISOString(), end: end.toISOString() });
  const from = start.toLocaleString('fr-FR', { dateStyle: 'full', timeStyle: 'short' });
  const to = end.toLocaleTimeString('fr-FR', { timeStyle: 'short' });
  await showSystemDialog({ title, text: `${from} – ${to}\n${notes}`, buttons: ['Fermer'] });
});
