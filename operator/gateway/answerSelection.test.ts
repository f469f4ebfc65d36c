/*
 * Sends queries through readOperation and answerSelection against one small record. The helper
 * returns the data together with the places of the errors, so that a test can look at either. The
 * tables cover what is answered, what becomes an error beside a null, and what makes the whole
 * request throw.
 */
import { answerSelection } from './answerSelection';
import type { Execution } from './answerSelection';
import { GatewayError } from './GatewayError';
import { readOperation } from './readOperation';

/**
 * Plain values are answered as they stand, and functions are called with the arguments of their
 * field. The second contract has no plan, which shows that a null stays null even when fields are
 * asked of it.
 */
const record = {
  person: {
    nom: 'Fontanel',
    contracts: [
      { id: '1', plan: { libelle: 'Box' } },
      { id: '2', plan: null },
    ],
  },
  line: ({ id }: Record<string, unknown>) => ({ id }),
  refused: () => {
    throw new GatewayError('Accès refusé');
  },
};

function ask(query: string, variables = {}, failing: string[] = []) {
  const operation = readOperation({ query, variables });
  const execution: Execution = { ...operation, failing, errors: [] };
  // The errors gather in the execution while the answer is built, so they can only be read after
  // this call.
  const data = answerSelection(record, [operation.selectionSet], execution);
  return { data, errors: execution.errors.map(({ path }) => path.join('.')) };
}

// Every plain object inherits a constructor, so its null shows that only a record's own fields are
// answered. Below the root, an unknown field is null without an error.
test.each([
  ['only what is asked for', '{ person { nom } }', {}, { person: { nom: 'Fontanel' } }],
  [
    'what is unknown as null',
    '{ person { age constructor } }',
    {},
    { person: { age: null, constructor: null } },
  ],
  [
    'aliases and arguments',
    'query($x: ID) { a: line(id: $x) { id } b: line(id: "2") { id } }',
    { x: '1' },
    { a: { id: '1' }, b: { id: '2' } },
  ],
  [
    'fragments, and fields asked for twice',
    '{ person { nom ...F } person { contracts { id } } } fragment F on P { contracts { plan { libelle } } }',
    {},
    {
      person: {
        nom: 'Fontanel',
        contracts: [
          { id: '1', plan: { libelle: 'Box' } },
          { id: '2', plan: null },
        ],
      },
    },
  ],
  [
    'what directives leave',
    'query($no: Boolean = false) { person { nom @include(if: $no) contracts @skip(if: $no) { id } } }',
    {},
    { person: { contracts: [{ id: '1' }, { id: '2' }] } },
  ],
  [
    'the elements that a filter wants',
    `{ person { contracts @SPL(query: "id = '2'") { id } } }`,
    {},
    { person: { contracts: [{ id: '2' }] } },
  ],
  [
    'types by fragment or place',
    '{ person { __typename contracts { ... on C { __typename } } } }',
    {},
    { person: { __typename: 'person', contracts: [{ __typename: 'C' }, { __typename: 'C' }] } },
  ],
])('answers %s', (_, query, variables, data) => {
  expect(ask(query, variables)).toEqual({ data, errors: [] });
});

// A failing field is given by field names, person.contracts.plan, but its error stands where the
// answer would be, with alias and index: person.rows.0.plan.
test.each([
  ['an unknown field', '{ nobody }', 'nobody'],
  ['a refusal', '{ refused }', 'refused'],
  ['a faulty filter', '{ person { contracts @SPL(query: "id") { id } } }', 'person.contracts'],
  ['a field that fails', '{ person { rows: contracts { plan { libelle } } } }', 'person.rows.0.plan'],
])('%s is an error at its place', (_, query, path) => {
  // The failing plan is reported for both contracts, hence a check that the list contains the path
  // and not that it equals it.
  expect(ask(query, {}, ['person.contracts.plan']).errors).toContain(path);
});

// These errors are not GatewayErrors, so answerField doesn't turn them into a null and they reach
// the caller.
test.each([
  ['{ person { ...F } }', 'Unknown fragment "F".'],
  ['{ line(id: $id) { id } }', 'Variable "$id" is not defined.'],
  ['query($id: ID!) { line(id: $id) { id } }', 'Il manque la variable $id'],
  ['{ person }', 'Il faut dire quels champs sont demandés'],
  ['{ person { nom { initial } } }', "Cette valeur n'a pas de champs"],
  ['{ person', 'Syntax Error: Expected Name, found <EOF>.'],
])('refuses %s', (query, message) => {
  expect(() => ask(query)).toThrow(message);
});
