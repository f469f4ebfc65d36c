import set from 'lodash/set';

import { updateAppConfig } from '@/core/config/appConfig';
import { TypeLine } from '@/core/enums';
import { dropFailedItems } from '@/core/gateway/failedItems';
import type { AdditionalOffer, Contract as RawContract, SubscriptionDetails } from '@/core/types/contract';
import { UserRight } from '@/core/UserRight';

import { Contract } from './Contract';

const box = (details: SubscriptionDetails, rest: RawContract = {}): RawContract => ({
  typeLigne: 'FIXE',
  abonnement: { detailsAbonnement: details },
  ...rest,
});
const mobile = (details: SubscriptionDetails, ...offers: AdditionalOffer[]): RawContract => ({
  typeLigne: 'MOBILE',
  abonnement: { detailsAbonnement: details },
  offresAdditionnelles: { offresAdditionnelles: offers },
});
const held = (typeOffre: string, libelleCommercial: string, montantPayeTTC: number): AdditionalOffer => ({
  idOffre: libelleCommercial,
  typeOffre,
  libelleCommercial,
  montantPayeTTC,
  statut: 'ACTIVE',
});
const boxOption = (id: string, montantTTC: number, statut = 'SOUSCRITE', typeOption = 'OPTION') => ({
  id,
  libelle: id,
  montantTTC,
  statut,
  typeOption,
});
const rental = { ...held('OPTION', 'Location', 5), servicePayantNonResiliable: true };

afterEach(() => updateAppConfig({ parameters: { options_to_exclude: [null] } }));

test('without a contract, everything is empty', () => {
  expect(new Contract()).toMatchObject({
    id: undefined,
    typeLine: TypeLine.NONE,
    phoneNumber: '',
    offerLabel: '',
    options: [],
    discounts: [],
    isErrorOptions: true,
    isContractEnded: true,
    contractEndDate: '',
    offerPrice: undefined,
    offerTotalPrice: undefined,
    offerTotalPriceWithBrindel: undefined,
    discountSum: 0,
    profileRights: UserRight.RESTRICTED,
    hasMoreBonus: false,
  });
});

/** A mobile plan's price with its options, if any; "lost" if nobody could say. */
type Reconstructed = number | 'lost' | undefined;

test.each<[string, RawContract, Reconstructed, number | undefined, number | undefined]>([
  [
    'a box with two options, a third that has ended, and a rent',
    box(
      { montantPaye: 30, options: [{ libelle: 'Location de la box', montantTTC: 4 }] },
      { options: { items: [boxOption('a', 2), boxOption('b', 3), boxOption('c', 9, 'RESILIEE')] } },
    ),
    undefined,
    39,
    39,
  ],
  ['a mobile plan that holds its options', mobile({ montantPaye: 15 }, rental), 20, 20, 20],
  ['a mobile plan without them', mobile({ montantPaye: 15 }, rental), undefined, 15, 20],
  ['a mobile plan that may hold them', mobile({ montantPaye: 15 }, rental), 'lost', undefined, undefined],
  ['a mobile plan without options, whatever it may hold', mobile({ montantPaye: 15 }), 'lost', 15, 15],
  ['a mobile plan without a price of its own', mobile({}, rental), undefined, 0, 5],
  ['a box whose options are missing', box({ montantPaye: 30 }), undefined, undefined, undefined],
])('what %s costs', (_, raw, reconstructed, total, withServices) => {
  const isKnown = typeof reconstructed === 'number';
  const plan = isKnown ? { montantReconstitue: reconstructed } : undefined;
  const contract = new Contract(raw, null, plan, reconstructed === 'lost');
  expect([contract.offerTotalPrice, contract.offerTotalPriceWithBrindel]).toEqual([total, withServices]);
});

test.each([
  ['the plan', ['abonnement']],
  ['its price', ['abonnement', 'detailsAbonnement', 'montantPaye']],
  ['the options of a box', ['options']],
])('there is no total when %s failed', (_, path) => {
  const raw = box({ montantPaye: 30 }, { options: { items: [] } });
  const errors = [{ message: 'Indisponible', path }];
  const { data } = dropFailedItems({ data: set(raw, path, null), errors });
  expect(new Contract(data).offerTotalPrice).toBeUndefined();
});

test('an option that the configuration hides neither shows nor counts', () => {
  updateAppConfig({ parameters: { options_to_exclude: ['a'] } });
  const items = [boxOption('a', 2), boxOption('b', 3)];
  const contract = new Contract(box({ montantPaye: 30 }, { options: { items } }));
  expect(contract.options.map(({ label }) => label)).toEqual(['b']);
  expect(contract.offerTotalPrice).toBe(33);
});

test('options, paid services and bonuses of a mobile line are told apart', () => {
  const contract = new Contract(
    mobile(
      {},
      held('OPTION', 'Monde', 9),
      held('SERVICE_OFFERT', 'Messagerie', 0),
      held('BONUS', 'Films', 0),
      rental,
    ),
  );
  expect(contract.options.map(({ label }) => label)).toEqual(['Monde', 'Messagerie']);
  expect(contract.subscribedOrProfitableOptions.map(({ label }) => label)).toEqual(['Monde']);
  expect(contract.listAdditionnalOfferNoCancellablePaidService).toEqual([{ label: 'Location', price: 5 }]);
  expect(contract.bonusAndBenefits.map(({ title, uriKey }) => [title, uriKey])).toEqual([
    ['Messagerie', 'go2option'],
    ['Films', 'go2bonus'],
  ]);
});

test.each<[string, RawContract, boolean]>([
  ['a mobile line that has one', mobile({}, held('BONUS', 'Films', 0)), true],
  [
    'a mobile line that could have one, but has others',
    {
      ...mobile({}, held('OPTION', 'Monde', 9)),
      offresAdditionnellesSouscriptibles: { offresAdditionnelles: [{ typeOffre: 'BONUS' }] },
    },
    false,
  ],
  ['a box whose benefits are known', box({ avantages: [] }), true],
  ['a box with options of other kinds', box({}, { options: { items: [boxOption('a', 2)] } }), false],
  [
    'a box of the family with bonuses',
    { typeLigne: 'FIXE', abonnement: { offre: { famillesOffre: [{ idFamilleOffre: '10028' }] } } },
    true,
  ],
])('more bonuses for %s', (_, raw, expected) => expect(new Contract(raw).hasMoreBonus).toBe(expected));

test.each([
  [[-5], 5, '5€00'],
  [[-2, -0.5], 2.5, '2€50'],
  [[3.5], -3.5, '-3€50'],
  [[-0.125], 0.125, '0€13'],
])('discounts of %j make %d', (rates, sum, text) => {
  const avantages = rates.map((remiseTTC) => ({ remiseTTC, libelle: 'Remise' }));
  const contract = new Contract(box({ avantages }));
  expect([contract.discountSum, contract.discountSumFormatted]).toEqual([sum, text]);
});

test.each([
  ['1', UserRight.HOLDER, /titulaire/],
  ['2', UserRight.DELEGATED, /délégué/],
  ['3', UserRight.RESTRICTED, /restreint/],
  ['9', UserRight.RESTRICTED, /restreint/],
])('the right %s', (profilDroits, right, label) => {
  const contract = new Contract({ utilisateur: { profilDroits } });
  expect(contract.profileRights).toBe(right);
  expect(contract.profileRightsLabel).toMatch(label);
});
