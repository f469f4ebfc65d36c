import type { DirectiveNode } from 'graphql';
import get from 'lodash/get';

import { filterList } from './filterList';

type Arguments = Record<string, unknown>;
type Change = (list: unknown[], args: Arguments, variables: Arguments) => unknown[];

const textAt = (element: unknown, path: unknown) => String(get(element, String(path)) ?? '');

function sortBy(list: unknown[], path: unknown, isDescending: boolean): unknown[] {
  const sorted = list.toSorted((a, b) => textAt(a, path).localeCompare(textAt(b, path)));
  return isDescending ? sorted.reverse() : sorted;
}

const ranking = /^ORDER BY ([\w.]+) (ASC|DESC) LIMIT (\d+)$/;

const changes: Record<string, Change> = {
  SPL(list, { query }, variables) {
    const [, path, order, count] = ranking.exec(String(query)) ?? [];
    if (!path) return filterList(list, String(query), variables);
    return sortBy(list, path, order === 'DESC').slice(0, Number(count));
  },
  filter: (list, { field, value }) => list.filter((element) => get(element, String(field)) === value),
  sort: (list, { by, order }) => sortBy(list, by, order === 'desc'),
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
