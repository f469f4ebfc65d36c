import { exposeRecommendedTerminalsByContractId, extractGencodsFromData } from './byContract';
import { getPuk } from './getPuk';
import { isConsulterEligibiliteMaintenanceOffres } from './isConsulterEligibiliteMaintenanceOffres';

const answer = (eligibility: unknown) => ({ consulterEligibiliteMaintenanceOffres: eligibility });

test.each([
  [answer({ eligible: true }), true],
  [answer({ eligible: true, other: 1 }), true],
  [answer({ eligible: false, messages: [] }), true],
  [answer({ eligible: false, messages: [{ code: 'IMPAYE', __typename: 'Message' }] }), true],
  [answer({ eligible: false, messages: [{ code: 'IMPAYE', libelle: 'Impayé' }] }), false],
  [answer({ eligible: false, messages: null }), false],
  [answer({ eligible: 'true' }), false],
  [{}, false],
  [null, false],
])('%j says whether a plan can be changed: %s', (value, expected) =>
  expect(isConsulterEligibiliteMaintenanceOffres(value)).toBe(expected),
);

test('phones stand in the order of the recommendation, others before them', () => {
  const products = ['1', '3', '2'].map((gencode) => ({ gencode }));
  const sorted = exposeRecommendedTerminalsByContractId(
    [{ contractId: 'a', products }, { contractId: 'b' }],
    [{ contractId: 'a', gencodes: ['2', '1'] }],
  );
  expect(sorted).toEqual({ a: [{ gencode: '3' }, { gencode: '2' }, { gencode: '1' }] });
});

test('a box is known by the bar code of the one that was shipped', () => {
  const items = [
    { type: 'BOX', gencod: 'old' },
    { type: 'IADONT', statut: 'EXPEDITION_CONFIRMEE', gencod: 'new' },
  ];
  const boxes = { items: [{ id: 'a', equipementsFixes: { items } }, { id: 'b' }] };
  expect(extractGencodsFromData(boxes)).toEqual([{ contractId: 'a', gencod: 'new' }]);
});

test('the SIM card has a section while its page is open to customers', () => {
  expect(getPuk('12', { isToggleActive: () => false })).toBeNull();
  const [row] = getPuk('12', { isToggleActive: () => true })!.contents;
  expect(row).toMatchObject({ actionType: 'webview', actionLink: expect.stringContaining('contrat=12') });
});
