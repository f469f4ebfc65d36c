/*
 * Tests the duplicates store in two settings: alone, with a fixed eligibility and a post that does
 * nothing, and as one of the package's shared stores against a simulated operator whose journal
 * shows what was sent. `offering` builds the store for the first. The second needs a fixed order:
 * issue a token, set up, fetch the invoices, and only then fetch the eligibility by the link that
 * they bring.
 */
import { answerFetch } from '@/testing/answerFetch';

import { Operator } from '../../../../operator/operator';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import { DisplayReceptionMode } from '../enums';
import { forget, setup } from '../setup';
import { stores } from '../stores';
import { DuplicatesStore } from './DuplicatesStore';

async function offering(...modes: string[]) {
  const eligibilite = {
    modesReception: modes.map((typeModeReception) => ({ typeModeReception, montantTTC: 0 })),
    adresseFacturation: {
      numero: '3',
      rue: 'rue Haute',
      complementAdresse1: '',
      codePostal: '35000',
      ville: 'Rennes',
    },
    _actions: { posterDemandeDuplicata: { action: '/duplicatas' } },
  };
  const store = new DuplicatesStore({
    request: async () => ({ duplicataDocument: { eligibilite } }),
    postRequest: async () => {},
  });
  // Fetching resets the selection, so the tests select rows only after this.
  await store.fetchEligibility('/duplicatas');
  return store;
}

// E-mail wins where it is offered, and a lone mode is taken as it is. Two modes without e-mail
// leave the choice open, so the request stays empty and posting fails, yet the confirmation opens
// all the same.
test.each([
  [['PAPIER', 'EMAIL'], 'email', false],
  [['PAPIER'], 'paper', false],
  [['PAPIER', 'AGENCE_RECOUVREMENT'], undefined, true],
])('without a choice among %j, duplicates come by %s', async (modes, mode, hasFailed) => {
  const store = await offering(...modes);
  store.toggleSelected({ id: '1' });
  await store.postDuplicates();
  expect(store).toMatchObject({
    confirmationMessageMode: mode,
    hasPostDuplicatesError: hasFailed,
    isConfirmationModalActive: true,
  });
  // No e-mail contact or collector is offered, so the address is the only key.
  expect(store.recepetionAddress).toEqual({
    address: { firstLine: '3 rue Haute', lastLine: '35000 Rennes' },
  });
});

test('no more than 36 invoices can be selected', async () => {
  const store = await offering('EMAIL');
  // The 37th row is ignored and replaces nothing, so 36 stays last. Taking out 1 makes room, and
  // 37 then joins at the end.
  for (let id = 1; id <= 37; id += 1) store.toggleSelected({ id: String(id) });
  expect([store.count, store.selected.at(-1)]).toEqual([36, '36']);
  store.toggleSelected({ id: '1' });
  store.toggleSelected({ id: '37' });
  expect([store.count, store.selected.at(-1)]).toEqual([36, '37']);
});

test('the operator gets one request for two presses, and a sign-out forgets it all', async () => {
  const operator = new Operator();
  const personId = '810020';
  const { duplicatesStore, invoicesStore } = stores;
  answerFetch(operator);
  const { accessToken } = tokensOf(operator).issue(personId);
  await setup({ accessToken, personId, config: { host: 'https://api.valmorin.example' } });
  await invoicesStore.fetch({ personId });
  await duplicatesStore.fetchEligibility(invoicesStore.duplicateLink!);
  expect(duplicatesStore.paperAmount).toBe('7€50');

  duplicatesStore.toggleSelected(invoicesStore.invoices[0]!);
  duplicatesStore.selectMode(DisplayReceptionMode.PAPER);
  // The second call starts while the first is still under way.
  await Promise.all([duplicatesStore.postDuplicates(), duplicatesStore.postDuplicates()]);
  const posts = operator.journal.filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/duplicatas'),
  );
  expect(posts).toMatchObject([{ status: 202, body: expect.stringContaining('PAPIER') }]);
  // Each toggle flips the modal, so it would be closed again if the second press had toggled it
  // too.
  expect(duplicatesStore.isConfirmationModalActive).toBe(true);

  forget();
  // The eligibility goes too, which a mere `reset` would keep.
  expect(duplicatesStore).toMatchObject({ eligibility: null, count: 0, isConfirmationModalActive: false });
});
