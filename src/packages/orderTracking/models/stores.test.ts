import { waitFor } from '@testing-library/react-native';

import { packageSession } from '@/core/session/packageSession';
import { StoreStatus } from '@/core/StoreStatus';
import { packageProps } from '@/testing/packageProps';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { ActActions, BasketActions } from '../enums';
import { kit } from '../kit';
import { createStore } from '../stores';

const [claire, sofia, lucie] = ['810010', '810030', '810110'] as const;

function storesOf(personId: string, operator = new Operator()) {
  kit.setupGraphQl(packageProps(operator, personId).dataConfig);
  return createStore({ personId });
}

async function readOrder(personId: string, orderId: string, operator?: Operator) {
  const order = await storesOf(personId, operator).ordersStore.getOrderById({ orderId });
  await order?.fetchDetails({ withCredit: true });
  return order!;
}

afterEach(() => packageSession.end());

test.each([
  [
    claire,
    '58100102',
    {
      offers: [{ isBox: true }, { isAccessories: true }],
      parcoursTypes: ['ACCESSOIRE', 'ACQUISITION_FIXE'],
      hasPendingPayment: true,
      isSuiviHybride: true,
      saleChannelTag: 'TLV-HYB',
      finalPrice: 67,
      boxPayment: { total: 41.99 },
      fundingCredit: { hasCredit: true, isError: false, montantTotalCredit: 480 },
      hasFTTH: true,
      installationAddress: { rue: 'rue des Lilas' },
      shouldBePayed: true,
    },
  ],
  [
    claire,
    '58100101',
    {
      offers: [{ isMobile: true }],
      hasPendingPayment: false,
      saleChannelTag: 'WEB',
      mobilePayment: { total: 250.99 },
      fundingCredit: { hasCredit: false },
      paymentMode: 'CB',
      paymentsHistory: [{ montant: 79 }],
      hasFTTH: false,
    },
  ],
])('the order %s %s tells what was bought, and how it is paid', async (personId, orderId, expected) => {
  expect(await readOrder(personId, orderId)).toMatchObject(expected);
});

test.each([
  [
    claire,
    '58100103',
    {
      commitment: 'Engagement de 24 mois',
      appointmentId: 'RDV-2188',
      t804OrderId: '958100103',
      canRescheduleAppointment: true,
      canModifyAppointment: false,
      isAppointmentCanceled: true,
      hasAppointment: true,
      installPhoneNumber: '+33639980101',
      canOrderNewSim: false,
    },
  ],
  [
    lucie,
    '58101102',
    {
      package: [{ libelle: 'Carte SIM' }],
      hasLineToActivate: true,
      hasAppointment: false,
      canOrderNewSim: true,
      shouldDisplayReturn: true,
      isRetractedWhenDone: false,
      afterSaleElements: [],
    },
  ],
])('the offer of %s %s tells of its visit and its returns', async (personId, orderId, expected) => {
  expect((await readOrder(personId, orderId)).offers[0]).toMatchObject(expected);
});

test('what an offer allows can be called by itself', async () => {
  const { offers } = await readOrder(claire, '58100101');
  const [offer] = offers;
  const { manageElementsToReturn } = offer!;
  manageElementsToReturn('ADD_ITEM', { id: 'sim' });
  manageElementsToReturn('ADD_ITEM', { id: 'phone' });
  manageElementsToReturn('REMOVE_ITEM', { id: 'sim' });
  expect(offer?.elementsToReturn).toEqual([{ id: 'phone' }]);
});

test('an order tells the contract of each of its lines', async () => {
  const { contractOf, orderDetails } = await readOrder(lucie, '58101103');
  const lines = ['81011001', '81011002', '81011003'];
  orderDetails.offresAchetees!.forEach((offer, place) => {
    offer.contexteContractuel = { contratServices: { noReference: lines[place]! } };
  });
  expect(orderDetails.parcours!.map(contractOf)).toEqual(lines);
});

test('a basket allows what it lists, and what its acts list', async () => {
  const { offers } = await readOrder(lucie, '58101102');
  const basket = offers[0]?.getAfterSaleBasketViewModel()[0]?.returnsBasketStore;
  const actions = [BasketActions.CANCEL, ActActions.MODIFY_DELIVERY_ADDRESS, BasketActions.VALIDATE];
  expect(actions.map((rel) => basket?.hasAction(rel))).toEqual([true, true, false]);
});

describe('an after-sale', () => {
  const answer = (body: object) =>
    jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(body)));
  afterEach(() => jest.restoreAllMocks());

  test('of one offer is whole, though that of another failed', async () => {
    const { offers } = await readOrder(lucie, '58101103');
    const parcours = offers.map(({ id }, place) => ({
      idParcoursVente: id,
      apresVente: place === 0 ? null : { paniersRetours: [], fichesApresVente: [] },
    }));
    const path = ['consulterSuiviCommandeCommerciale', 'parcours', 0, 'apresVente'];
    answer({ data: { consulterSuiviCommandeCommerciale: { parcours } }, errors: [{ message: '', path }] });
    await offers[0]?.getAfterSaleDetails(true);
    answer({ data: { consulterSuiviCommandeCommerciale: { parcours } }, errors: [{ message: '', path }] });
    await offers[1]?.getAfterSaleDetails(true);
    expect(offers.map(({ afterSaleDetails }) => afterSaleDetails.hasFailed)).toEqual([true, false, false]);
  });

  test('ends with a basket that the operator knows no more', async () => {
    const [offer] = (await readOrder(lucie, '58101102')).offers;
    const basket = offer?.reshippingBasket;
    answer({ data: { consulterPanierRetours: null } });
    await basket?.fetchAftersSaleActs({ refresh: true });
    expect([basket?.storeStatus, basket?.afterSaleActs, offer?.reshippingBasket]).toEqual([
      StoreStatus.ONLINE,
      [],
      undefined,
    ]);
  });
});

test.each([
  [claire, { civility: 'MME', lastName: 'Fontanel', firstName: 'Claire', mainEmail: 'claire@mail.example' }],
  [sofia, { civility: 'MME', lastName: 'Marchetti', firstName: 'Sofia' }],
])('%s is named, a company by its legal representative', async (personId, expected) => {
  const { clientStore } = storesOf(personId);
  await clientStore.getInfos(personId);
  expect(clientStore).toMatchObject(expected);
});

test.each([
  ['an activation', 'notifyActivateLine', '_actionsList'],
  ['a validation', 'finalizeBasketModification', 'apresVente.paniersRetours.consulterPanierRetours.statut'],
])('%s that never arrived is not taken for done because nobody can read it', async (_, on, field) => {
  const operator = new Operator();
  const [offer] = (await readOrder(lucie, '58101102', operator)).offers;
  const basket = offer!.reshippingBasket!;
  const isActivation = on === 'notifyActivateLine';
  const sending = isActivation ? offer!.activation : basket.sending;
  customerNamed(operator, 'lucie').failing.push(`consulterSuiviCommandeCommerciale.parcours.${field}`);
  operator.switches.turn({ on, do: 'failing' });
  await (isActivation ? offer!.activateLine({}) : basket.finalizeReturnBasket({}));
  await waitFor(() => expect(sending.isChecking).toBe(false));
  expect(sending.mayStand).toBe(true);
});

const returned = (id: string) => ({
  id,
  motifDeclare: 'Ne me convient pas',
  actionSouhaitee: 'RETRACTATION',
});

test('a return is known by what was chosen, though the plan of the phone goes back with it', async () => {
  const offer = (await readOrder(claire, '58100101')).offers[0]!;
  offer.manageElementsToReturn('ADD_ITEM', returned('581001011-1'));
  await offer.exchangeElements({});
  await waitFor(() => expect(offer.exchange.isChecking).toBe(false));
  expect([offer.exchange.isAccepted, offer.isExchangeOpen]).toEqual([true, true]);
});

test.each([
  ['another article', ['581001041-0'], ['581001041-1']],
  ['one article less', ['581001041-0', '581001041-1'], ['581001041-1']],
])(
  'a return for which the change to %s never arrived is not taken for the change',
  async (_, before, after) => {
    const operator = new Operator();
    const offer = (await readOrder(claire, '58100104', operator)).offers[0]!;
    const { exchange } = offer;
    await offer.fetchAfterSalesActionsEligibility();
    async function choose(ids: string[]) {
      offer.startExchange();
      for (const id of ids) offer.manageElementsToReturn('ADD_ITEM', returned(id));
      await offer.exchangeElements({});
      await waitFor(() => expect(exchange.isChecking).toBe(false));
    }
    await choose(before);
    operator.switches.turn({ on: 'manageAfterSaleAction', do: 'failing' });
    await choose(after);
    expect([exchange.mayStand, offer.isExchangeOpen]).toEqual([true, false]);

    operator.switches.reset();
    await choose(after);
    expect([exchange.isAccepted, offer.isExchangeOpen]).toEqual([true, true]);
  },
);
