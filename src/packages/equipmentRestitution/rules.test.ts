import {
  costTextOf,
  filterEquipmentsInResponse,
  findReturn,
  formatAddress,
  kilometresOf,
  productInfosMapping,
} from './rules';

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
const box = contract('c', [piece('1')], [listing('old', '0'), listing('due', '1')]);

test.each([
  ['the document that lists the equipment', [box], 'due'],
  ['a contract that is both signed and used', [box, box], 'due'],
  [
    'the first document, when none lists it',
    [contract('c', [piece('2', 'REBUT_PROVISOIRE')], [listing('old', '0')])],
    'old',
  ],
  [
    'nothing to return',
    [contract('c', [piece('1', 'EXPEDITION_CONFIRMEE')], [listing('old', '1')])],
    undefined,
  ],
  ['no document', [contract('c', [piece('1')])], undefined],
  [
    'two documents',
    [contract('c', [piece('1'), piece('2')], [listing('a', '1'), listing('b', '2')])],
    undefined,
  ],
  ['two contracts', [box, contract('d', [piece('2')], [listing('b', '2')])], undefined],
])('the return is found by %s', (_, contracts, brId) => {
  expect(findReturn(contracts).brId).toBe(brId);
});

test('a piece to return is kept only when a document lists it', () => {
  const pieces = [piece('1'), piece('2'), piece(''), piece('3', 'AUTRE')];
  expect(filterEquipmentsInResponse(pieces, [listing('a', '1'), listing('b', '')])).toEqual([
    pieces[0],
    pieces[3],
  ]);
});

test.each([
  [{ facturation: 'GRATUIT', prix: 3 }, ' (gratuit)'],
  [{ facturation: 'PAYANT', prix: 4.9 }, ' (4,90 €)'],
  [{ facturation: 'PAYANT', prix: 0 }, ' ( €)'],
])('%j costs %j', (mode, text) => expect(costTextOf(mode)).toBe(text));

test.each([
  [1234, '1,2'],
  [1250, '1,3'],
  [2000, '2'],
  [40, '0'],
  [0, ''],
])('%i metres are %j km', (metres, text) => expect(kilometresOf(metres)).toBe(text));

test.each([
  ['other', 'tsr-box'],
  ['OTHER', 'tsr-accessories'],
  ['SFP', 'tsr-at-globe'],
])('a piece of type %s has the icon %s', (type, icon) => expect(productInfosMapping(type).icon).toBe(icon));

test('an address without parts is shown as it was typed', () => {
  expect(formatAddress({ street: 'Le Clos, porte 2' })).toBe('Le Clos, porte 2');
});
