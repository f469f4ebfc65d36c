import {
  calculateDonationEndDate,
  createContractsOfDonGiga,
  formatVolume,
  getEndDateContracts,
  totalVolumeOf,
  volumesOf,
} from './rules';

test.each([
  ['2026-03-15', 1, '2026-03-31'],
  ['2026-01-31', 1, '2026-01-31'],
  ['2026-03-15', 6, '2026-08-31'],
  ['2027-12-10', 3, '2028-02-29'],
])('a gift of %s for %i months ends on %s', (day, months, end) => {
  expect(calculateDonationEndDate(new Date(`${day}T23:59`), months)).toBe(end);
});

test.each([
  [0, 2, 3, { available: 0, boost: 0 }],
  [5, null, null, { available: 5, boost: 0 }],
  [5, 2, 0, { available: 7, boost: 2 }],
  [5, 2, 3, { available: 8, boost: 2 }],
  [5, null, 3, { available: 8, boost: 3 }],
])(
  'a line with %s a month, %s boosted and %s as a new contract shows %j',
  (monthly, boosted, asNew, shown) => {
    expect(
      volumesOf({ volumeDistribuable: monthly, volumebooste: boosted, volumeNouveauContrat: asNew }),
    ).toEqual(shown);
  },
);

test('volumes with decimals stay as they are, in the order too, and are written in French', () => {
  const line = { idContrat: 'a', volumeDistribuable: 1.1, volumeNouveauContrat: 2.2 };
  const terms = { idAssociation: '1', months: 3, registrationDate: new Date(2026, 11, 17) };
  const contracts = createContractsOfDonGiga([line, { ...line, volumeNouveauContrat: 0 }], terms);
  expect(contracts.map(({ donsdeGiga }) => donsdeGiga[0]!.volume)).toEqual([5.5, 3.3]);
  expect(formatVolume(totalVolumeOf(contracts))).toBe('8,8');
  expect(volumesOf(line).available).toBe(3.3);
});

test('a boost is a gift of its own for one month, and the next gift follows the longest', () => {
  const contracts = createContractsOfDonGiga(
    [
      { idContrat: 'a', volumeDistribuable: 2, volumeNouveauContrat: 5 },
      { idContrat: 'b', volumeDistribuable: 3, volumebooste: 4 },
    ],
    { idAssociation: '1', months: 3, registrationDate: new Date(2026, 11, 17) },
  );
  expect(
    contracts.map(({ donsdeGiga }) => donsdeGiga.map(({ type, volume, dateFin }) => [type, volume, dateFin])),
  ).toEqual([
    [['STANDARD', 11, '2027-02-28']],
    [
      ['STANDARD', 9, '2027-02-28'],
      ['CAMPAGNE_BOOST', 4, '2026-12-31'],
    ],
  ]);
  expect(totalVolumeOf(contracts)).toBe(24);
  expect(getEndDateContracts(contracts)).toBe('01/03/2027');
  expect(getEndDateContracts([])).toBe('');
});
