/*
 * Checks how features are merged into an operator. Every test builds its own operator with
 * operatorWith, then gets its people through customersOf or customerNamed, or joins plain records
 * directly. Computed fields are called as functions on the records, without any query. Besides
 * what a feature may add, the tests cover the clashes that must throw and the memory that
 * perCustomer keeps until a reset.
 */
import { joinFields } from '../gateway/joinFields';
import { contractsOf } from '../gateway/RootField';
import { Operator } from '../operator';
import { customer } from '../people/Customer';
import { customerNamed, customersOf } from '../people/customers';
import { hugo } from '../people/hugo';
import { perCustomer } from './Feature';
import type { Feature } from './Feature';

/**
 * Object.assign overwrites features on the finished instance, so only the features passed here
 * count.
 */
const operatorWith = (...features: Feature[]) => Object.assign(new Operator(), { features });
const ask = (record: object, field: string, args = {}) =>
  (record as Record<string, (args: object) => unknown>)[field]!(args);

test('a feature adds people, cases, and fields of persons and contracts', () => {
  const operator = operatorWith({
    people: [() => customer({ scope: 'zoe', special: 'no line', idPersonne: '819990', person: {} })],
    cases: { hugo: (person) => (person.proposedDiscount = 7) },
    personFields: { salut: (request) => `${String(request.args.mot)} ${request.customer.scope}` },
    contractFields: { reference: ({ id }) => `R${id}` },
  });
  // Her person starts as an empty record, so salut can only come from personFields.
  expect(ask(customerNamed(operator, 'zoe').person, 'salut', { mot: 'Bonjour' })).toBe('Bonjour zoe');
  expect(customerNamed(operator, 'hugo').proposedDiscount).toBe(7);
  expect(ask(contractsOf(customerNamed(operator, 'hugo'))[0]!, 'reference')).toBe('R81002001');
});

// A single feature is enough for the clash on statut, because the contracts already hold a field
// of that name.
test.each<[string, Feature[]]>([
  [
    'The field salut is defined twice',
    [{ personFields: { salut: () => 1 } }, { personFields: { salut: () => 2 } }],
  ],
  ['The field statut is defined twice', [{ contractFields: { statut: () => 'ACTIF' } }]],
  ['Two people are known as hugo', [{ people: [hugo] }]],
  ['Nobody is called hugues', [{ cases: { hugues: () => {} } }]],
])('%s', (message, features) => {
  expect(() => customersOf(operatorWith(...features))).toThrow(message);
});

test('the graph refuses a field that is defined twice', () => {
  expect(() => joinFields({ a: 1, b: 2 }, { b: 3 })).toThrow('The field b is defined twice');
});

test('what is remembered of a customer is theirs alone, until a reset', () => {
  const operator = operatorWith();
  const ordersOf = perCustomer((): string[] => []);
  ordersOf(customerNamed(operator, 'hugo')).push('order');
  // Hugo is looked up a second time, so his list must have been kept between the calls, while
  // claire gets a new one.
  expect([ordersOf(customerNamed(operator, 'hugo')), ordersOf(customerNamed(operator, 'claire'))]).toEqual([
    ['order'],
    [],
  ]);
  operator.reset();
  expect(ordersOf(customerNamed(operator, 'hugo'))).toEqual([]);
});
