import { reachable } from '@/platform/addresses';

import { note, offer } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import type { Esim, EsimRequest } from './types';

const [cancel, fail, add] = ['Annuler', 'Faire échouer', 'Ajouter'];

let isSupported = true;
offer('setEsimSupported', (value: boolean) => void (isSupported = value));

const systemFailure = () => Object.assign(new Error('The plan was not added'), { code: '2' });

/** The local operator plays the server that hands out profiles: it checks the code, and the line is then active. */
async function download({ address, confirmationCode }: EsimRequest): Promise<boolean> {
  const [server, matchingId] = address ? [address, confirmationCode] : confirmationCode.split('$').slice(1);
  const request = { method: 'POST', body: JSON.stringify({ matchingId }) };
  const response = await fetch(reachable(`https://${server}/download`), request).catch(() => undefined);
  if (!response?.ok) throw systemFailure();
  return true;
}

/** Whoever tries the application chooses the outcome, in the system's dialog. */
export const esim: Esim = {
  isSupported: async () => isSupported,
  async setUp(request) {
    note('esim', 'setUp');
    const choice = await showSystemDialog({
      title: 'Ajouter une eSIM\u00a0?',
      text: 'Le forfait de votre opérateur sera téléchargé sur ce téléphone.',
      buttons: [cancel, fail, add],
    });
    if (choice === fail) throw systemFailure();
    return choice === add && download(request);
  },
};
