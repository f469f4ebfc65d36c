import { hasFailedIn, withFailuresOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

import { hasContratSignes, unique } from './contracts';

type ContractList = 'contratsSignes' | 'contratsUtilises';

/** What a list lacks because the gateway failed stays as it was known: only a whole list says that a line is gone. */
function withKnown(person: Person, known: Maybe<Person>, name: ContractList): Person[ContractList] {
  const list = person[name];
  const before = known?.[name]?.items ?? [];
  if (before.length === 0 || !hasFailedIn(person, name, 'items')) return list;
  return withFailuresOf(list ?? {}, { items: unique([...(list?.items ?? []), ...before]) });
}

/**
 * A person after another load, with the lines that screens show. Whoever signed contracts sees these alone, without
 * those that others let them use.
 */
export function withShownContracts(person: Person, known?: Maybe<Person>): Person {
  const contratsSignes = withKnown(person, known, 'contratsSignes');
  const contratsUtilises = hasContratSignes({ contratsSignes })
    ? null
    : withKnown(person, known, 'contratsUtilises');
  return withFailuresOf(person, { ...person, contratsSignes, contratsUtilises });
}

/** Whether a person lacks lines that the gateway failed to read. */
export const hasLostContracts = (person: Maybe<Person>): boolean =>
  hasFailedIn(person, 'contratsSignes', 'items') ||
  (!hasContratSignes(person) && hasFailedIn(person, 'contratsUtilises', 'items'));
