import { TypeLines } from '@/core/enums';
import type { Contract } from '@/core/types/contract';

import { getAdjustParams, getTypeCompteClient } from './accountKind';

const line = (typeLigne: string, libelle?: string, statut = 'ACTIF'): Contract => ({
  typeLigne,
  statut,
  abonnement: { libelle },
});

test.each<[string, Contract[], string]>([
  ['an active mobile line and a cancelled box', [line('MOBILE'), line('FIXE', '', 'RESILIE')], 'Mobile'],
  ['a box and a mobile line', [line('FIXE'), line('MOBILE')], 'Convergent'],
  ['a box', [line('FIXE')], 'Kubo'],
  ['cancelled lines', [line('FIXE', '', 'RESILIE')], ''],
])('%s: "%s"', (_, contracts, word) => {
  expect(getTypeCompteClient(contracts)).toBe(word);
});

test.each<[Contract[] | undefined, string]>([
  [[line('MOBILE', 'Forfait Pulsarine 100 Go'), line('MOBILE', 'PULSARINE')], 'PULSARINE'],
  [[line('MOBILE', 'N&VOX 20 Go'), line('FIXE', 'Kubo')], 'N&VOX|KUBO'],
  [[line('MOBILE', 'n&vox'), line('MOBILE')], 'AUTRE'],
  [[line('MOBILE')], ''],
  [undefined, ''],
])('%j are the offers "%s"', (contracts, offerScreen) => {
  expect(getAdjustParams(TypeLines.MOBILE, contracts)).toEqual({ offerScreen, typeLine: 'FNB' });
});

test('only three kinds of account have a word', () => {
  const words = [TypeLines.CONVERGENT, TypeLines.FAI, TypeLines.XGBOX, undefined].map(
    (kind) => getAdjustParams(kind, []).typeLine,
  );
  expect(words).toEqual(['CONVERGENT', 'FAI', 'N/A', 'N/A']);
});
