import type { DirectiveNode } from 'graphql';
import get from 'lodash/get';

import { filterList } from './filterList';

type Arguments = Record<string, unknown>;
type Change = (list: unknown[], args: Arguments, variables: Arguments) => unknown[];

const textAt = (element: unknown, path: unknown) => String(get(element, String(path)) ?? '');

const changes: Record<string, Change> = {
  SPL: (list, { query }, variables) => filterList(list, String(query), variables),
  filter: (list, { field, value }) => list.filter((element) => get(element, String(field)) === value),
  sort(list, { by, order }) {
    const sorted = list.toSorted((a, b) => textAt(a, by).localeCompare(textAt(b, by)));
    return order === 'desc' ? sorted.reverse() : sorted;
  },
  limit: (list, { n }) => list.slice(0, Number(n)),
};

interface Asked {
  directives: readonly DirectiveNode[];
  argumentsOf(directive: DirectiveNode): Arguments;
  /** All that came with the request: filters may name what the document doesn't declare. */
  variables: Arguments;
}

/** Does to a list what its directives say, in their order. Others concern the services behind a gateway. */
export function applyToList(value: unknown, asked: Asked): unknown {
  const { directives, argumentsOf, variables } = asked;
  const wanted = directives.filter(({ name }) => name.value in changes);
  if (!wanted.length || typeof value !== 'object' || value === null) return value;
  if (!Array.isArray(value)) {
    // Many lists stand in a record of their own.
    return 'items' in value ? { ...value, items: applyToList(value.items, asked) } : value;
  }
  return wanted.reduce<unknown[]>(
    (list, directive) => changes[directive.name.value]!(list, argumentsOf(directive), variables),
    value,
  );
}
