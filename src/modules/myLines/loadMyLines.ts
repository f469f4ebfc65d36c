import { AnswerError } from '@/core/gateway/ask';
import { hasFailedField, withFailuresOf } from '@/core/gateway/failedItems';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { Person } from '@/core/types/person';
import { concatContract } from '@/core/utils/contracts';
import { withShownContracts } from '@/core/utils/shownContracts';

import { MY_LINES } from './documents/lines';

/** The lines of the person, or those that they use when they signed no contract. */
async function askLines(request: LoadRequest): Promise<Person> {
  const { client, idPerson: id, stores } = request;
  const { data, errors } = await takeOrAsk(request, MY_LINES, { id });
  if (errors) stores.kaleon.traceError(errors, 'loadMyLines');
  let person = data?.consulterPersonne;
  if (
    person &&
    !person.contratsSignes &&
    !person.contratsUtilises &&
    !hasFailedField(person, 'contratsSignes')
  ) {
    const variables = { id, isFetchUsedContracts: true };
    const { data: used } = await client.query({ query: MY_LINES, variables });
    const contratsUtilises = used?.consulterPersonne?.contratsUtilises;
    person = withFailuresOf(person, { ...person, contratsUtilises });
  }
  if (!person || concatContract(person).length === 0) throw new AnswerError(errors);
  stores.myLinesStore.setFiberEligibility(data?.consulterEligibiliteFibre);
  return withShownContracts(person, stores.myLinesStore.data);
}

/** Loads the person's lines, and what screens show of all of them. The rest is due again for the line on view. */
export async function loadMyLines(request: LoadRequest): Promise<boolean> {
  const { lineSelectoreStore, myLinesStore, recommandedOptionsStore } = request.stores;
  const isLoaded = await loadInto(request, myLinesStore.lines, () => askLines(request));
  if (!isLoaded) return false;
  myLinesStore.details.userLine.reset();
  myLinesStore.markDetailsStale();
  recommandedOptionsStore.contractAdvantagesFetchedMapping.markStale();
  lineSelectoreStore.additionalOffers.markStale();
  // Nobody waits for the last of many lines.
  void myLinesStore.loadDetailsOfAllLines(request);
  return true;
}
