/*
 * Checks the pure rules in tables: which returns arise from contracts, which pieces are shown, and
 * how dates, costs and distances are worded. Small builders make the nested answers, so that each
 * row names only the ids, serial numbers and statuses that matter to it.
 */
import {
  costTextOf,
  filterEquipmentsInResponse,
  findReturns,
  formatAddress,
  formatPickup,
  isOver,
  kilometresOf,
  productInfosMapping,
} from './rules';

/**
 * By default a piece awaits its return.
 */
const piece = (numeroSerie: string, statut = 'RETOUR_DEMANDE') => ({ numeroSerie, statut });
const listing = (id: string, imei: string) => ({ id, equipements: [{ imei }] });
const contract = (
  id: string,
  pieces: ReturnType<typeof piece>[],
  documents: ReturnType<typeof listing>[] = [],
) => ({
  id,
  equipementsFixes: { items: pieces },
  documentsSAV: { items: documents },
});
/**
 * The first document lists another serial number, so a result of "due" proves that the match
 * decides and not the position.
 */
const box = contract('c', [piece('1')], [listing('old', '0'), listing('due', '1')]);

// A result reads "contract document serials". In "c  1" the two spaces enclose an empty document
// id.
test.each([
  ['the document that lists the equipment', [box], ['c due 1']],
  ['a contract that is both signed and used', [box, box], ['c due 1']],
  [
    'the first document, when none lists it',
    [contract('c', [piece('2', 'REBUT_PROVISOIRE')], [listing('old', '0')])],
    ['c old 2'],
  ],
  ['nothing to return', [contract('c', [piece('1', 'EXPEDITION_CONFIRMEE')], [listing('old', '1')])], []],
  ['no document yet', [contract('c', [piece('1')])], ['c  1']],
  [
    'two documents, each with its piece',
    [contract('c', [piece('1'), piece('2')], [listing('a', '1'), listing('b', '2')])],
    ['c a 1', 'c b 2'],
  ],
  ['two contracts', [box, contract('d', [piece('2')], [listing('b', '2')])], ['c due 1', 'd b 2']],
])('the returns are found by %s', (_, contracts, found) => {
  expect(
    findReturns(contracts).map(({ contractId, brId, equipment }) =>
      [contractId, brId, ...equipment.map(({ numeroSerie }) => numeroSerie)].join(' '),
    ),
  ).toEqual(found);
});

// "b" lists piece 2, so that document alone decides and piece 1 is dropped. "the other" matches no
// document, so all of them decide. Piece 3 stays both times because its status awaits no return;
// the piece without a serial number never matches, even against an empty `imei`.
test.each([
  ['the other', ['1', '2', '3']],
  ['b', ['2', '3']],
])('a piece to return is kept when a document lists it: that of the return %s, if it can', (brId, kept) => {
  const pieces = [piece('1'), piece('2'), piece('4'), piece(''), piece('3', 'AUTRE')];
  const documents = [listing('a', '1'), listing('b', '2'), listing('c', '')];
  expect(filterEquipmentsInResponse(pieces, documents, brId).map(({ numeroSerie }) => numeroSerie)).toEqual(
    kept,
  );
});

// The hour is that of Paris: 07:30 UTC is 08:30 there in March. Midnight counts as a day without
// an hour.
test.each([
  ['2031-03-04T08:30:00+01:00', '04/03/2031, avant 08h30'],
  ['2031-03-04T07:30:00Z', '04/03/2031, avant 08h30'],
  ['2031-03-04T00:00:00+01:00', '04/03/2031'],
  ['2031-03-04', '04/03/2031'],
  ['', ''],
])('a pickup at "%s" is on "%s"', (date, text) => expect(formatPickup(date)).toBe(text));

// Gives `Date.now` back after each test; otherwise the fixed time would leak into the next ones.
afterEach(() => jest.restoreAllMocks());

// Midnight on the 4th gets a whole day added, so it is over on the 5th but not at nine on the 4th.
// An empty date parses to NaN, and a comparison with NaN is false.
test.each([
  ['2031-03-04T08:30:00+01:00', '2031-03-04T08:00:00+01:00', false],
  ['2031-03-04T08:30:00+01:00', '2031-03-04T09:00:00+01:00', true],
  ['2031-03-04T00:00:00+01:00', '2031-03-04T09:00:00+01:00', false],
  ['2031-03-04T00:00:00+01:00', '2031-03-05T09:00:00+01:00', true],
  ['', '2031-03-04T09:00:00+01:00', false],
])('whether a pickup at "%s" is over at %s: %s', (date, now, expected) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
  expect(isOver(date)).toBe(expected);
});

test.each([
  [{ facturation: 'GRATUIT', prix: 3 }, ' (gratuit)'],
  [{ facturation: 'PAYANT', prix: 4.9 }, ' (4,90 €)'],
  [{ facturation: 'PAYANT', prix: 0 }, ' ( €)'],
])('%j costs %j', (mode, text) => expect(costTextOf(mode)).toBe(text));

// 1250 metres are 12.5 hundreds, rounded to 13 and shown as "1,3". 40 metres round to "0", while 0
// itself counts as no distance.
test.each([
  [1234, '1,2'],
  [1250, '1,3'],
  [2000, '2'],
  [40, '0'],
  [0, ''],
])('%i metres are %j km', (metres, text) => expect(kilometresOf(metres)).toBe(text));

// The lookup is case-sensitive: "OTHER" is in no list and gets the fallback icon.
test.each([
  ['other', 'tsr-box'],
  ['OTHER', 'tsr-accessories'],
  ['SFP', 'tsr-at-globe'],
])('a piece of type %s has the icon %s', (type, icon) => expect(productInfosMapping(type).icon).toBe(icon));

test('an address without parts is shown as it was typed', () => {
  expect(formatAddress({ street: 'Le Clos, porte 2' })).toBe('Le Clos, porte 2');
});
