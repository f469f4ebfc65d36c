/*
 * Pins down what a customer reads about renewing a phone, and which phones and prices are
 * suggested. The renewal cases go through decide, which wraps plain facts in an Equipment and asks
 * getMessageAndCtaValues for the message and the link. The expected messages are pieces of the
 * French wording, so a change to those texts can break a case without any change of rule. The
 * remaining cases hand literal phones to terminalsToShow and figuresOf.
 */
import { dropFailedItems } from '@/core/gateway/failedItems';
import type { RenewalEligibility } from '@/core/types/contract';

import { Equipment } from '../models/Equipment';
import type { RecommendedTerminal } from '../types';
import { getMessageAndCtaValues } from './getMessageAndCtaValues';
import { figuresOf, terminalsToShow } from './terminals';

/**
 * No clock is replaced here, so the dates lie years to either side of today. Noon in UTC keeps the
 * calendar day the same in French time, which the expected 06/05/2099 relies on.
 */
const [past, future] = ['2020-03-04T12:00:00Z', '2099-05-06T12:00:00Z'];
/**
 * The 42 is the contract id that decide passes on, so a match also shows that the id reaches the
 * link.
 */
const renewal = '/renouvellement?contrat=42';
const status = (code: string) => ({ messages: [{ code }] });

/**
 * The facts are spread last, so that a row can overrule the default and forbid the renewal.
 */
function decide(facts: RenewalEligibility, isHolder = true) {
  const eligibilitesRenouvellement = { renouvellementAutorise: true, ...facts };
  return getMessageAndCtaValues(
    new Equipment({ typeLigne: 'MOBILE', eligibilitesRenouvellement }),
    '42',
    isHolder,
  );
}

// Each row holds the facts, a piece of the message and, where a link is due, a piece of that link.
// Several rows fix which fact wins: an eligible line that must change plan hears about the plan
// even though its preferential date has passed, while the same date without eligibility beats both
// the plan change and an unpaid bill.
test.each<[RenewalEligibility, string, string?]>([
  [
    { migrationObligatoire: true, eligible: true, dateTarifPreferentiel: past },
    'en changeant de forfait',
    renewal,
  ],
  [{ renouvellementAutorise: false, migrationObligatoire: true, eligible: true }, 'pas proposé'],
  [
    { migrationObligatoire: true, dateTarifPreferentiel: past, ...status('IMPAYE') },
    'meilleur prix.',
    renewal,
  ],
  [{ dateTarifPreferentielIntermediaire: past, dateTarifPreferentiel: future }, 'du 06/05/2099', renewal],
  [{ dateTarifPreferentielIntermediaire: past }, 'dans la boutique', renewal],
  [{ dateEligibilitePrevisionnelleRenouvellement: past }, 'pouvez changer de mobile.', 'engagement=24'],
  [status('IMPAYE'), 'facture réglée'],
  [{ ...status('ANCIENNETE_INSUFFISANTE'), migrationObligatoire: true }, 'ne permet pas'],
  [
    { ...status('ANCIENNETE_INSUFFISANTE'), dateEligibilitePrevisionnelleRenouvellement: future },
    '06/05/2099',
  ],
  [status('CONTRAT_SUSPENDU'), 'ne permet pas', '/boutique/telephones'],
  [status('SUSPENSION_EN_COURS'), 'ne permet pas', '/boutique/telephones'],
  [status('RESILIATION_EN_COURS'), 'ne permet pas', '/boutique/telephones'],
  [status('MIGRATION_EN_COURS'), 'nouveau forfait'],
  [status('PORTABILITE_EN_COURS'), 'numéro transféré'],
  [status('COMMANDE_EN_COURS'), 'commande est en cours', '/suivi-commande'],
])('a renewal with %j says "%s"', (...[facts, message, link]) => {
  // The display flag is expected even in rows that have no link.
  expect(decide(facts)).toMatchObject({ renewMessage: expect.stringContaining(message), displayLink: true });
  // A row without a link passes undefined here, so the case fails if a link turns up.
  expect(decide(facts).redirectLink).toEqual(link && expect.stringContaining(link));
});

// The facts would earn a holder the best price, so the refusal can only come from the false. A
// code without a message of its own leaves the texts empty and hides the link.
test('only the holder is offered a renewal, and an unknown refusal offers nothing', () => {
  const refused = decide({ eligible: true, dateTarifPreferentiel: past }, false);
  expect(refused.renewMessage).toContain('pas proposé');
  expect(refused.redirectLink).toBeUndefined();
  expect(decide(status('FV_INTERDITE'))).toEqual({ renewMessage: '', ctaValue: '', displayLink: false });
});

// The null comes with an error on its own path, whereas the second contract has no renewal field
// at all. The two must stay distinguishable after dropFailedItems, or a late answer would read as
// a refusal.
test('only a renewal that could not be checked is no refusal', () => {
  const { data: contract } = dropFailedItems({
    data: { typeLigne: 'MOBILE', eligibilitesRenouvellement: null },
    errors: [{ message: 'Late', path: ['eligibilitesRenouvellement'] }],
  });
  const [unchecked, none] = [contract, { typeLigne: 'MOBILE' }].map((raw) =>
    getMessageAndCtaValues(new Equipment(raw), '42', true),
  );
  expect(unchecked).toMatchObject({ renewMessage: expect.stringContaining('pas pu vérifier'), ctaValue: '' });
  expect(none?.renewMessage).toContain('pas proposé');
});

// Without an intermediate date the description falls back to the general text, as an announcement
// would have a gap where its date belongs.
test('the next price is announced only with its date', () => {
  const eligible = { dateEligibilitePrevisionnelleRenouvellement: past };
  expect(decide({ ...eligible, dateTarifPreferentielIntermediaire: future }).renewDescription).toMatchObject({
    values: { date: '06/05/2099' },
  });
  expect(decide(eligible).renewDescription).toEqual({
    key: 'modules.myLines.equipment.defaultEquipmentDescription',
  });
});

// G is the only Apple phone and stands seventh: cutting the list to five before filtering by maker
// would leave an iPhone user with nothing.
test('five phones are suggested at most, and on an iPhone only its maker’s', () => {
  const terminals = [...'ABCDEFG'].map((nom) => ({ nom, marque: nom === 'G' ? 'Apple' : 'Solaro' }));
  const names = (isIos: boolean) => terminalsToShow(terminals, isIos).map(({ nom }) => nom);
  expect([names(false).join(''), names(true).join('')]).toEqual(['ABCDE', 'G']);
});

// The first offer has neither deposit nor monthly amount and is skipped. The second gives 99.9 -
// 50 = 49.9 and 8 a month for 24 months; the lower deposit of the third is ignored, and so is the
// REMISE of 5, since only an ODR is taken off.
test('the figures of a phone are those of one offer, less the refund', () => {
  const offers = [
    { apportInitial: 0, nbrEcheances: 12 },
    { apportInitial: 99.9, montantMensualite: 8, nbrEcheances: 24 },
    { apportInitial: 9.9, montantMensualite: 12, nbrEcheances: 36 },
  ];
  const terminal: RecommendedTerminal = {
    modesDeFinancement: [{ prefere: false }, { prefere: true, propositionsCommerciales: offers }],
    promotions: [
      { type: 'REMISE', valeur: 5 },
      { type: 'ODR', valeur: 50 },
    ],
  };
  expect(figuresOf(terminal)).toEqual({
    price: 49.9,
    hasRefund: true,
    instalments: { amount: 8, duration: 24 },
  });
  // With the empty offer alone, price and instalments are undefined, which toEqual treats as
  // absent. Without a preferred financing there are no figures at all.
  const free = [{ prefere: true, propositionsCommerciales: offers.slice(0, 1) }];
  expect(figuresOf({ modesDeFinancement: free })).toEqual({ hasRefund: false });
  expect(figuresOf({ modesDeFinancement: [{ prefere: false }] })).toBeUndefined();
});
