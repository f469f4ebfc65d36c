/*
 * Runs the store and its mappers together with the real billing helpers, from raw accounts to
 * rows, payment request and open plan. Both tests start from the same filled store, built anew
 * each time.
 */
import { tableToPayment } from './mappers';
import { MoratoriesStore } from './MoratoriesStore';

/**
 * An account with one plan, and one instalment of 10.1 for each status given.
 */
const account = (id: string, ...statuses: string[]) => ({
  id,
  _actionsList: [{ rel: 'demanderPaiement', action: `/${id}/pay` }],
  moratoires: [
    {
      id: `M${id}`,
      dateCreation: '2024-03-05',
      objetsPaiement: statuses.map((statutClient) => ({
        statutClient,
        type: 'MORATOIRE',
        montantEcheance: 10.1,
      })),
    },
  ],
});

/**
 * Account A pays for both lines and B only for this one, so the ended line is left out for A but
 * named for B.
 */
const ended = { numeroTel: '0639980101', statut: 'RESILIE' };
const running = { numeroTel: '0639980102', statut: 'ACTIF' };

function filled() {
  const store = new MoratoriesStore();
  store.setMoratories(
    {
      comptesFacturation: [
        account('A', 'PAYE', 'PAYE', 'IMPAYE', 'A_VENIR', 'A_VENIR', 'ANNULE'),
        { id: 'without', moratoires: [] },
        account('B', 'A_VENIR'),
      ],
    },
    {
      items: [
        { id: 'A', contratsPayes: { items: [ended, running] } },
        { id: 'B', contratsPayes: { items: [ended] } },
      ],
    },
    [{ ...running, contratAppaireSarvo: { numeroTel: '0639980109' } }],
  );
  // The plans were made on 2024-03-05, hence the key; the account without a plan has no row here.
  return { store, rows: store.displayMoratories['mars 2024']! };
}

test('each account with a plan has a row, with its lines and its next payment', () => {
  const { rows } = filled();
  expect(rows).toMatchObject([
    { id: 'MA', moratoryTotalAmount: 30.3, lines: ['0639980102', '0639980109'] },
    { id: 'MB', moratoryTotalAmount: 10.1, lines: ['0639980101'] },
  ]);
  // Each instalment has the type MORATOIRE, so the empty type shows that B's single A_VENIR
  // instalment doesn't count as its next payment.
  expect(rows.map(tableToPayment)).toMatchObject([
    { type: 'MORATOIRE', idCompteFacturation: 'A', _actions: { demanderPaiement: { action: '/A/pay' } } },
    { type: '' },
  ]);
});

test('an open plan shows three instalments until more are asked for, and nothing after a sign-out', () => {
  const { store, rows } = filled();
  store.setMoratoryModal(rows[0]!);
  expect([store.nextMoratories.length, store.hasNextLink, store.hasPaidLink]).toEqual([3, true, false]);
  store.setVisibleNextMoratories(4);
  expect([store.nextMoratories.length, store.hasNextLink]).toEqual([4, false]);
  // The open plan is a row of its own, so it has to be cleared as well as the lists.
  store.forget();
  expect([store.hasMoratories, store.isModalOpened, store.nextMoratories]).toEqual([false, false, []]);
});
