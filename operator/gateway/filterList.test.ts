import { filterList } from './filterList';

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

test.each(["(statut = 'ACTIF'", "statut LIKE 'ACTIF'", 'statut = ACTIF', "statut = 'ACTIF' id = 'key'", ''])(
  'refuses "%s"',
  (filter) => {
    expect(() => filterList(contracts, filter)).toThrow('Filtre SPL incorrect');
  },
);
