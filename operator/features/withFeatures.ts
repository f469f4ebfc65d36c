/*
 * Merges what the features bring into the operator's customers. The extra people are made first,
 * then twins are refused, then all cases run, and computed fields come last. That order matters: a
 * case finds its customer by scope, and a contract that a case adds still receives the contract
 * fields. Persons and contracts are changed in place, while the list returned is a new one.
 */
import type { Arguments } from '../gateway/answerSelection';
import { joinFields } from '../gateway/joinFields';
import { contractsOf } from '../gateway/RootField';
import type { Operator } from '../operator';
import type { Customer } from '../people/Customer';
import type { Feature } from './Feature';

/** Gives a record fields that are worked out when they are asked for. */
function addFields<Field>(
  record: object,
  fields: Record<string, Field>,
  answer: (field: Field, args: Arguments) => unknown,
): void {
  const computed = Object.entries(fields).map(
    ([name, field]) => [name, (args: Arguments) => answer(field, args)] as const,
  );
  // The copy lets joinFields compare the new names with those already held and throw before
  // anything is written; the result then goes back onto the same object.
  Object.assign(record, joinFields<unknown>({ ...record }, Object.fromEntries(computed)));
}

function addFieldsOf(
  { personFields = {}, contractFields = {} }: Feature,
  customer: Customer,
  operator: Operator,
) {
  addFields(customer.person, personFields, (field, args) => field({ customer, args, operator }));
  // The lists of contracts may have empty entries, which can't be given fields.
  for (const contract of contractsOf(customer).filter(Boolean)) {
    addFields(contract, contractFields, (field, args) => field(contract, { customer, args, operator }));
  }
}

function applyCases({ cases = {} }: Feature, customers: Customer[]): void {
  for (const [scope, change] of Object.entries(cases)) {
    const customer = customers.find((candidate) => candidate.scope === scope);
    if (!customer) throw new Error(`Nobody is called ${scope}`);
    change(customer);
  }
}

function refuseTwins(customers: Customer[]): void {
  // Scopes and ids share one list, so the id of one person can't be the scope of another either.
  const ids = customers.flatMap(({ scope, idPersonne }) => [scope, idPersonne]);
  // A repeat is an entry whose first position is an earlier one: in ['hugo', '1', 'hugo', '2'] the
  // third has index 2 but indexOf 0.
  const twin = ids.find((id, index) => ids.indexOf(id) !== index);
  if (twin) throw new Error(`Two people are known as ${twin}`);
}

/** The people, joined by those of the operator's features, with the cases and fields that these give them. */
export function withFeatures(people: Customer[], operator: Operator): Customer[] {
  const { features } = operator;
  const customers = [...people, ...features.flatMap((feature) => feature.people ?? []).map((make) => make())];
  refuseTwins(customers);
  for (const feature of features) applyCases(feature, customers);
  for (const feature of features) {
    for (const customer of customers) addFieldsOf(feature, customer, operator);
  }
  return customers;
}
