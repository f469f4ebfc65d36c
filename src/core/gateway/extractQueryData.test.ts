import { extractQueryData } from './extractQueryData';
import { graphDocument } from './graphDocument';

const globalData = {
  person: {
    nom: 'Fontanel',
    contracts: [
      { id: '1', plan: { label: 'Box', price: 30 } },
      { id: '2', plan: null },
    ],
  },
  fibre: null,
};

test.each([
  ['its fields alone', '{ person(id: 1) { nom } }', { person: { nom: 'Fontanel' } }],
  ['what is there of them', '{ person { nom age } shops { id } }', { person: { nom: 'Fontanel' } }],
  [
    'lists, other names and fragments',
    'query Q { me: person { ...C contracts { id } } } fragment C on P { contracts { ... on L { plan { label } } } }',
    {
      me: {
        contracts: [
          { plan: { label: 'Box' }, id: '1' },
          { plan: null, id: '2' },
        ],
      },
    },
  ],
  ['what is known to be nothing', '{ fibre { isReady } }', { fibre: null }],
  ['nothing', '{ shops { id } }', undefined],
])('a document takes %s', (_, text, data) => {
  expect(extractQueryData(globalData, graphDocument(text))).toEqual(data);
});

test('there may be no global data', () => {
  expect(extractQueryData(undefined, graphDocument('{ person { nom } }'))).toBeUndefined();
});
