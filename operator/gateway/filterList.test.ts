/*
 * Runs filters over two small lists and compares what is kept. The contracts serve for
 * comparisons, brackets and missing fields, the bills for dates, lists and variables. The last
 * table holds texts that must be refused.
 */
import { filterList } from './filterList';

/**
 * The pairedKey contract has no statut, so it passes a test for "not RESILIE". Its pairing id is a
 * number, yet it matches the quoted '7'.
 */
const contracts = [
  { id: 'running', statut: 'ACTIF', abonnement: { offreDataMobile: false } },
  { id: 'ended', statut: 'RESILIE', abonnement: {} },
  { id: 'key', statut: 'ACTIF', abonnement: { offreDataMobile: true }, contratsAppaireDataPartagee: null },
  { id: 'pairedKey', abonnement: { offreDataMobile: true }, contratsAppaireDataPartagee: { id: 7 } },
];

test.each([
  ["(statut = 'RESILIE')", ['ended']],
  ["statut != 'RESILIE'", ['running', 'key', 'pairedKey']],
  ["id IN ['key','ended']", ['ended', 'key']],
  ["contratsAppaireDataPartagee.id = '7'", ['pairedKey']],
  ['(abonnement.offreDataMobile != null) AND (contratsAppaireDataPartagee !=  null)', ['pairedKey']],
  ["id = 'key' OR id = 'ended' AND statut = 'ACTIF'", ['key']],
  [
    `(statut != 'RESILIE')
AND
(
  (abonnement.offreDataMobile = null)
  OR
  (abonnement.offreDataMobile = false)
  OR
  (contratsAppaireDataPartagee = null)
)`,
    ['running', 'key'],
  ],
])('%s', (filter, kept) => {
  expect(filterList(contracts, filter)).toEqual(contracts.filter(({ id }) => kept.includes(id)));
});

/**
 * The first date is 00:30 on 1 January 2024 at +01:00, so it passes the lower bound only if
 * instants are compared, not texts.
 */
const bills = [
  { id: 1, date: '2023-12-31T23:30:00Z', lines: [{ number: '01' }, { number: '02' }] },
  { id: 2, date: '2025-01-01T12:00:00Z', lines: [{ number: '02' }] },
  { id: "l'an 3", lines: [] },
];

test.each([
  ["date >= '2024-01-01T00:00:00+01:00' AND date < '2025-01-01'", [1]],
  ["lines.number = '01'", [1]],
  ['id IN :ids', [2]],
  ["id = 'l''an 3'", ["l'an 3"]],
  ['id IN []', []],
])('%s, by dates, lists and variables', (filter, kept) => {
  // The variable is one text, "[2,4]"; it is split into '2' and '4', and the numeric id 2 is read
  // as '2'.
  expect(filterList(bills, filter, { ids: '[2,4]' }).map((bill) => (bill as { id: unknown }).id)).toEqual(
    kept,
  );
});

test.each([
  'id IN :others',
  "(statut = 'ACTIF'",
  "statut LIKE 'ACTIF'",
  'statut = ACTIF',
  "statut = 'ACTIF' id = 'key'",
  '',
])('refuses "%s"', (filter) => {
  expect(() => filterList(contracts, filter)).toThrow('Filtre SPL incorrect');
});
