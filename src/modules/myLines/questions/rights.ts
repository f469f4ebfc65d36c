/*
 * Asks what may be done with a line and who uses it: whether its plan can be changed, whether it
 * may pass to another user, and which user belongs to an access point. Answers are stored under
 * the id that was asked about. The question on the change of user deals with its own failures and
 * records them in the store, whereas the other two let the errors of ask reach their caller.
 */
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';

import {
  CONSULTER_ELIGIBILITE_CHANGEMENT_UTILISATEUR,
  CONSULTER_ELIGIBILITE_MAINTENANCE_OFFRES,
  REFRESH_LINE_USER,
} from '../documents/lines';
import { isConsulterEligibiliteMaintenanceOffres } from '../helpers/isConsulterEligibiliteMaintenanceOffres';
import type { MyLinesStore } from '../store/MyLinesStore';
import type { PackageChangeEligibility } from '../types';
import { ask } from './ask';

/** What holds as long as nobody said whether a plan can be changed. */
export const unknownEligibility: PackageChangeEligibility = {
  consulterEligibiliteMaintenanceOffres: {
    eligible: false,
    messages: [{ code: 'ELIGIBILITE_NON_RECUPEREE' }],
  },
};

export async function fetchPackageChangeEligibility(
  store: MyLinesStore,
  client: GraphClient,
  idContrat: string,
): Promise<void> {
  if (!store.data) return;
  const answer = await ask(client, CONSULTER_ELIGIBILITE_MAINTENANCE_OFFRES, { idContrat });
  if (!idContrat) return;
  // An answer that doesn't pass the check is replaced by the default refusal, so the map still
  // gets an entry for the contract.
  const eligibility = isConsulterEligibiliteMaintenanceOffres(answer) ? answer : unknownEligibility;
  // The map is copied rather than changed in place: the entries of other contracts stay, and the
  // store receives a new object.
  store.packageChangeEligibility = new Map(store.packageChangeEligibility).set(idContrat, eligibility);
}

/** Asks once for each load whether a line may pass to another user, and again after a failure. */
export async function fetchEligibilityChangeUser(
  store: MyLinesStore,
  client: GraphClient,
  idContrat: string,
  kaleon: KaleonHandler,
): Promise<boolean | undefined> {
  const { edition, storeStatus, userChanges } = store;
  const known = userChanges.get(idContrat);
  // Undefined means that nothing was asked because a good answer is already held. A recorded error
  // doesn't count as one, which is what allows another try.
  if (storeStatus === StoreStatus.ONLINE && known && !known.hasError) return undefined;

  const fail = (error: unknown) => {
    // A failure that concerns replaced lines is neither traced nor stored; the caller just gets
    // false.
    if (edition === store.edition) {
      kaleon.traceError(error, 'fetchEligibilityChangeUser');
      store.setUserChange(idContrat, { hasError: true });
    }
    return false;
  };
  try {
    const query = CONSULTER_ELIGIBILITE_CHANGEMENT_UTILISATEUR;
    const { data, errors } = await client.query({ query, variables: { idContrat } });
    const isEligible = data?.consulterEligibiliteChangementUtilisateur?.eligible;
    // A plain false is a valid answer, hence the comparison with null. Errors count as a failure
    // even when a value came with them.
    if (errors || isEligible == null) return fail(errors ?? { message: 'Unknown eligibility error' });
    store.setUserChange(idContrat, { isEligible, hasError: false });
    return isEligible;
  } catch (error) {
    return fail(error);
  }
}

/** Takes over who uses the line of an access point. */
export async function refreshLineUser(
  store: MyLinesStore,
  client: GraphClient,
  idPA: Maybe<string>,
): Promise<void> {
  if (!store.data || !idPA) return;
  const { consulterLigne } = await ask(client, REFRESH_LINE_USER, { idPA });
  if (consulterLigne?.utilisateur) store.setLineUser(idPA, consulterLigne.utilisateur);
}
