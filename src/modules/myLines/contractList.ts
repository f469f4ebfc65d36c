import type { AnsweredList, Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { hasValidId } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

/** The contracts that the person uses or, since these are only asked for without them, the signed ones. */
export const contractList = (person: Maybe<Person>): Maybe<AnsweredList<Contract>> =>
  person?.contratsUtilises?.items ? person.contratsUtilises : person?.contratsSignes;

export const contractsOf = (person: Maybe<Person>): KnownContract[] =>
  returnNotNullNorUndefinedArray(contractList(person)?.items).filter(hasValidId);
