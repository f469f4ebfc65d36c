import { hasFailedField } from '@/core/gateway/failedItems';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

import { CONSULTER_PERSONNE } from './requests';

/** Loads whom the home screen greets, and the shortcuts. */
export const getPersonData: Loader = async (request) => {
  const { homeStore, kaleon } = request.stores;
  const { data, errors } = await takeOrAsk(request, CONSULTER_PERSONNE, { userId: request.idPerson });
  if (errors) kaleon.traceError(errors, 'getPersonData');
  const person = data?.consulterPersonne;
  if (person) {
    // One that failed doesn't say that a change of holder is over.
    const known = hasFailedField(person, 'changementProprietaireFixeEncours') && {
      changementProprietaireFixeEncours: homeStore.getChangeOwnerLandline(),
    };
    homeStore.setPersonData({ ...person, ...known });
  }
  await homeStore.initializeQuickAccess();
  return data !== undefined;
};
