/*
 * Runs the stores of one return against a simulated operator and checks the state they end up in.
 * openStores makes a fresh operator, books a pickup with it, points the kit's GraphQL set-up at it
 * and lets initStore build the stores. The table then calls one fetch per case and compares the
 * store with what the operator holds, while the tests after it cover renewed addresses, a new
 * visit and failing or empty answers. They share the `operator` variable, which is unset until
 * openStores has run.
 */
import { StoreStatus } from '@/core/StoreStatus';
import { packageSession } from '@/core/session/packageSession';
import { packageProps } from '@/testing/packageProps';

import { movedBillsOf } from '../../../../operator/features/account/addresses';
import { addLabel, requestContext, returnsOf } from '../../../../operator/features/equipmentReturn/returns';
import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { midnightIn } from '../../../../operator/people/dates';
import { initStore } from '.';
import type { Stores } from '.';
import { kit } from '../kit';
import { renewClient } from '../steps';

const personId = '810010';
let operator: Operator;

/** Of a return that the letter box's pickup is booked for. */
async function openStores(failing: string[] = []): Promise<Stores> {
  // A new operator for every opening keeps request counts and moved addresses from one test out of
  // the next.
  operator = new Operator();
  // Set before initStore, so the request for the folder already meets the failing fields.
  customerNamed(operator, 'claire').failing = failing;
  // Has to come before initStore, which asks for the folder at once.
  kit.setupGraphQl(packageProps(operator, personId).dataConfig);
  const folder = returnsOf(customerNamed(operator, 'claire')).at(-1)!;
  // The returnLabelStore case expects these values again: the same date, and the address renamed
  // to num, street, code and city.
  addLabel(folder, {
    statut: 'INIT',
    typeEtiquette: 'BAL',
    transporteur: { dateEmport: '2031-03-04T08:00:00+01:00' },
    adresseDeCollecte: {
      numeroDeVoie: '2',
      libelleDeVoie: 'Le Clos',
      codePostal: '44000',
      commune: 'Nantes',
    },
  });
  // Only the contract and the document are passed on; initStore looks up the folder id itself.
  return initStore({ personId, contractId: folder.contractId, brId: folder.id });
}

afterEach(() => packageSession.end());

/**
 * `name` must be a key of Stores, so a misspelt store fails the type check. `expected` may be
 * partial.
 */
type Case = [name: keyof Stores, fetch: (stores: Stores) => Promise<unknown>, expected: object];

/**
 * `text` brings its own leading space and brackets, as in ' (4,90 €)'.
 */
const billing = (mode: string, price: number, text: string) => ({
  exist: true,
  billing: mode,
  price,
  mode: text,
});

// Each case gets newly opened stores and calls a single fetch, so none can lean on another case's
// data. The expected dates are derived from the operator's clock: midnightIn(21) is cut to its
// first ten characters and turned round, so 2031-03-04 would become 04/03/2031, and the pickup
// date is midnightIn(2) with the hour moved to 08:30. After fetching the modes, the current one is
// still empty although an initial one is known.
test.each<Case>([
  [
    'equipementsStore',
    ({ equipementsStore }) => equipementsStore.fetchDataEquipments(),
    {
      status: StoreStatus.ONLINE,
      equipments: [{ type: 'IAD' }, { type: 'STB' }, { type: 'ONT' }],
      contexte: requestContext,
      restitutionDate: midnightIn(21).slice(0, 10).split('-').reverse().join('/'),
    },
  ],
  [
    'clientStore',
    ({ clientStore }) => clientStore.fetchDataClientInfos(),
    {
      status: StoreStatus.ONLINE,
      lastName: 'Fontanel',
      firstName: 'Claire',
      contactEmail: 'claire@mail.example',
      phone: '+33639980101',
      line: '+33199000104',
      address: { num: '12', street: 'rue des Lilas', code: '69003', city: 'Lyon' },
    },
  ],
  [
    'addressStore',
    ({ addressStore }) => addressStore.fetchDateEmportPossible(),
    { storeStatus: StoreStatus.ONLINE, eligibility: true, date: midnightIn(2).replace('T00:00', 'T08:30') },
  ],
  [
    'deliveryModesStore',
    ({ deliveryModesStore }) => deliveryModesStore.fetchDataDeliveryModes(requestContext),
    {
      currentDeliveryMode: '',
      currentDeliveryModeInit: 'RELAIS_COLIS',
      numberDeliveryModes: 3,
      deliveryModesOrdered: [{ libelle: 'RELAIS_COLIS' }, { libelle: 'A_DOMICILE' }, { libelle: 'BOUTIQUE' }],
      deliveryModesCost: {
        bal: billing('PAYANT', 4.9, ' (4,90 €)'),
        relay: billing('GRATUIT', 0, ' (gratuit)'),
        shop: billing('GRATUIT', 0, ' (gratuit)'),
      },
    },
  ],
  [
    'returnLabelStore',
    ({ returnLabelStore }) => returnLabelStore.fetchDataReturnLabel(),
    {
      returnLabelStatus: 'INIT',
      returnLabelTypeEtiquette: 'BAL',
      returnLabelDateEmport: '2031-03-04T08:00:00+01:00',
      adresseDeCollecte: { num: '2', street: 'Le Clos', code: '44000', city: 'Nantes' },
      idReturnLabel: expect.stringMatching(/^ET/),
      linkReturnLabel: expect.stringMatching(/^https:/),
      isColissimo: true,
    },
  ],
])('%s tells what the operator answers', async (name, fetch, expected) => {
  const stores = await openStores();
  await fetch(stores);
  // toMatchObject ignores further fields of the store, but a listed array must have the same
  // length and order.
  expect(stores[name]).toMatchObject(expected);
});

test('the carrier is asked about an address that was corrected meanwhile, and about no other', async () => {
  const stores = await openStores();
  await stores.addressStore.fetchDateEmportPossible();
  // A function, because the count has to be read anew after each renewal.
  const asked = () => operator.asked('GetDateEmportPossible').length;
  await renewClient(stores);
  // Still the one request from the fetch above: renewing an unchanged address adds none.
  expect(asked()).toBe(1);

  // Changes the street at the operator only; the stores learn of it through the next renewClient.
  movedBillsOf(customerNamed(operator, 'claire')).rue = 'rue des Tulipes';
  await renewClient(stores);
  expect(asked()).toBe(2);
  expect(stores.addressStore.collectionAddress.street).toBe('rue des Tulipes');
});

test('a new visit begins at the first step, and what is known stays', async () => {
  const { equipementsStore: store } = await openStores();
  await store.fetchDataEquipments();
  // Step 4 is ReturnStep.CONFIRMATION, the furthest from where reset leads back to.
  store.setStep(4);
  store.reset();
  expect(store).toMatchObject({ step: 1, equipments: { length: 3 } });
});

test('a person whom the operator does not know has nothing to give back', async () => {
  const { equipmentsFixListStore: store } = await openStores();
  // Replaced only after openStores, whose own request for the folder needs the operator's real
  // answer.
  globalThis.fetch = async () => Response.json({ data: { consulterPersonne: null } });
  await expect(store.fetch()).resolves.toEqual([]);
  // ONLINE with an empty list means that nothing is due. lookUpReturns throws on ERROR, so the two
  // must stay distinct.
  expect(store.storeStatus).toBe(StoreStatus.ONLINE);
});

test('pieces that the documents no longer list, since those failed, are no empty return', async () => {
  // Only the documents' lists of pieces fail, and initStore still has to get through with that.
  const { equipementsStore: store } = await openStores(['consulterDocumentsSAV.items.equipements']);
  await expect(store.fetchDataEquipments()).resolves.toBe(false);
});
