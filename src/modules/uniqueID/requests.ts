import { flag } from '@/core/config/tables/flag';
import { ask, readAnswer } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import { CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT } from '@/modules/myAccount';

import { CONSULT_COORDINATES_CONTACT, ELIGBILITE_CHANGEMENT_COORDONNEES } from './documents';
import type { ContactNumber } from './documents';

const numbersOf = (choices?: { telephones?: ContactNumber[] | null } | null) =>
  choices && (choices.telephones ?? []);

/** The contact numbers that a person may choose from. */
export async function askContactNumbers(request: LoadRequest) {
  const variables = { id: request.idPerson };
  if (request.stores.distantConfigStore.isToggleActive(flag.ENABLE_QUILLON_CCC)) {
    return readAnswer(
      await takeOrAsk(request, CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT, variables),
      ({ consulterEligibiliteChangementCoordonneesNumeroContact: eligibility }) =>
        numbersOf(eligibility?._actions?.demandeChangementCoordonneesContact?.input),
    );
  }
  return readAnswer(
    await takeOrAsk(request, ELIGBILITE_CHANGEMENT_COORDONNEES, variables),
    ({ consulterEligibiliteChangementCoordonneesContact: eligibility }) =>
      numbersOf(eligibility?._actions?.demandeChangementLogin?.input?.choixPossible),
  );
}

export const askContactEmails = (client: GraphClient, id: string, accessToken?: string) =>
  ask(
    client,
    { query: CONSULT_COORDINATES_CONTACT, variables: { id }, context: { accessToken } },
    (data) => data.consulterCoordonneesContact?.emails ?? [],
  );
