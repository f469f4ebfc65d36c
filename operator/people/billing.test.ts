/*
 * Checks bills, offer prices and notices against the customer that claire() gives. Accounts are
 * found by a contract's id, and their bills run from the latest back. Some tests change what they
 * were given, so each calls claire() for itself.
 */
import { accountOf } from './billing';
import { claire } from './claire';
import { offerCostsOf, totalOf } from './costs';
import { noticesOf } from './notices';
import { plans } from './plans';

const [mobile, box] = ['81001001', '81001004'];

test('a bill holds plans, discounts, the rent of a box and the options that are running', () => {
  const bill = accountOf(claire().billing, box)!.bills[0]!;
  expect(bill.lignes.map(({ rubriques }) => rubriques.map(({ montant }) => montant))).toEqual([
    [30.99, -5, 3, 5.99, 3],
    [32.99],
  ]);
  // The first line comes to 37.98 and the second to 32.99.
  expect(bill.mntTotFacture).toBe(70.97);
});

test('charges and refills are billed with their period alone', () => {
  const { bills } = accountOf(claire().billing, mobile)!;
  // Bill 5 is older than bill 4; subtracting leaves what its period was charged beside the plan.
  expect(bills[5]!.mntTotFacture - bills[4]!.mntTotFacture).toBeCloseTo(43.4);
});

test("all that a box's counters charge is billed", () => {
  const { lines, bills } = accountOf(claire().billing, box)!;
  const counters = lines[0]!.contract.suiviConsoFixe!.compteursConso!;
  // A counter without an amount counts as zero.
  const counted = counters.reduce((sum, counter) => sum + (counter.montantTotalTTC ?? 0), 0);
  expect(bills[5]!.mntTotFacture - bills[4]!.mntTotFacture).toBeCloseTo(counted);
  expect(bills[5]!.lignes[0]!.rubriques).toContainEqual(expect.objectContaining({ montant: 2.49 }));
});

test('a new plan changes the price of the offer, and no bill that was issued', () => {
  const { lines, bills } = accountOf(claire().billing, mobile)!;
  // Kept as text, because comparing the live objects with themselves would prove nothing.
  const issued = JSON.stringify(bills);
  const { contract } = lines[0]!;
  expect(totalOf(offerCostsOf(contract))).toBe(28.98);
  contract.abonnement = plans.unlimited;
  // The price is worked out anew from the contract, 16 euros more with this plan.
  expect(totalOf(offerCostsOf(contract))).toBe(44.98);
  expect(JSON.stringify(bills)).toBe(issued);
});

test('the notice of an unpaid bill says what is left, and goes once that is paid', () => {
  const customer = claire();
  // A function, so that each call reads the sums as they stand then.
  const labels = () => noticesOf(customer).map(({ shortLabel }) => shortLabel);
  const sum = accountOf(customer.billing, mobile)!.sums[1]!;
  sum.montantOuvert = 10;
  // The dot before the euro sign accepts whichever space the formatting puts there.
  expect(labels()).toContainEqual(expect.stringMatching(/reste 10,00.€ à régler/));
  // The status is stored apart from the amount, so both must change.
  Object.assign(sum, { montantOuvert: 0, statutClient: 'PAYE' });
  expect(labels()).not.toContainEqual(expect.stringMatching(/à régler/));
});
