import { useEffect, useMemo } from 'react';

import { AnswerError, ask } from '@/core/gateway/ask';
import { CHECK_MAIL, LOGINS_POSSIBLES } from '@/core/gateway/documents/identity';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphRequest } from '@/core/gateway/GraphClient';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { isEmail } from '@/core/utils/texts';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useSubmitIdentity } from '@/screenHelpers/identity/useSubmitIdentity';

import { COMMANDE_GESTION_IDENTITE_ID_UNIQUE } from './documents';
import type { IdentityOrder } from './documents';
import { t } from './wording.fr';

export const genericError = () => t('modules.accountForm.newPwd.errorOtherGeneric');

/** Asks what the operator thinks of an address. Rejects when it doesn't say. */
export function useCheckMail(accessToken?: string) {
  const client = useProvidedGraphClient();
  return async (email: string) => {
    const { data, errors } = await client.query({
      query: CHECK_MAIL,
      variables: { email },
      context: { accessToken },
    });
    if (!data?.checkMail) throw new AnswerError(errors);
    return data.checkMail;
  };
}

/** The addresses that a person could take as their login. Needs an observing component. */
export function useLoginsPossibles(userId: string | undefined, accessToken?: string) {
  const { kaleon } = useStores();
  const client = useProvidedGraphClient();
  const logins = useMemo(
    () => (userId ? new Fetched<string[]>(kaleon, 'useLoginsPossibles') : undefined),
    [kaleon, userId],
  );

  const load = () =>
    logins?.load(() =>
      ask(
        client,
        { query: LOGINS_POSSIBLES, variables: { userId: userId ?? '' }, context: { accessToken } },
        (data) => (data.loginsPossibles?.items ?? []).map(({ login }) => login ?? '').filter(isEmail),
      ),
    );
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), [logins]);

  return { emails: logins?.value ?? [], hasFailed: !!logins?.hasFailed, retry: load };
}

/** Sends an order about a login or a password. Never rejects: gives what to tell the customer, or "" once it is done. */
export function useIdentityOrder() {
  const { kaleon } = useStores();
  const submit = useSubmitIdentity();
  return async <Variables>(request: GraphRequest<IdentityOrder, Variables>): Promise<string> => {
    let failure = genericError();
    await submit(request, {
      onCompleted({ commandeGestionIdentite }) {
        if (commandeGestionIdentite) failure = '';
      },
      onError: (message) => void (failure = message),
    }).catch((error: unknown) => kaleon.traceError(error, 'useSubmitIdentity'));
    return failure;
  };
}

/** Gives the signed-in person a login of their own. */
export function useSubmitForm() {
  const { authStore } = useStores();
  const send = useIdentityOrder();
  return async (identity: { login: string; password: string; numero: string }): Promise<string> => {
    const { idIdentite } = authStore;
    if (!idIdentite) return genericError();
    return send({
      query: COMMANDE_GESTION_IDENTITE_ID_UNIQUE,
      variables: { context: 'PERSONNALISATION_LOGIN', idIdentite, ...identity },
    });
  };
}
