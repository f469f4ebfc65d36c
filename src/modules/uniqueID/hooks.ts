import { useEffect, useMemo } from 'react';

import { AnswerError, ask, Refusal, Unconfirmed } from '@/core/gateway/ask';
import { CHECK_MAIL, LOGINS_POSSIBLES } from '@/core/gateway/documents/identity';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphRequest } from '@/core/gateway/GraphClient';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import type { SendingEnd } from '@/core/gateway/judge';
import { useStores } from '@/core/stores';
import { isEmail } from '@/core/utils/texts';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { SubmitIdentityError, useSubmitIdentity } from '@/screenHelpers/identity/useSubmitIdentity';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { COMMANDE_GESTION_IDENTITE_ID_UNIQUE } from './documents';
import type { IdentityOrder } from './documents';
import { t } from './wording.fr';

const nothingToRead = { changes: [], read: () => Promise.resolve() };

export const genericError = () => t('modules.accountForm.newPwd.errorOtherGeneric');

/** Asks what the operator thinks of an address; null stands for one that it doesn't know. Rejects when that failed. */
export function useCheckMail(accessToken?: string) {
  const client = useProvidedGraphClient();
  return async (email: string) => {
    const { data, errors } = await client.query({
      query: CHECK_MAIL,
      variables: { email },
      context: { accessToken },
    });
    if (!data || (errors && !data.checkMail)) throw new AnswerError(errors);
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

/**
 * Sets a login or a password. Never rejects: gives what to tell the customer, or "" once it is done; nothing while
 * another one is under way. Whoever has left the form hears of the end where they are.
 */
export function useIdentityOrder() {
  const { sending } = useStores().uniqueIdStore;
  const submit = useSubmitIdentity();
  const isThere = useIsThere();
  useEffect(() => sending.dismiss(), [sending]);

  return async <Variables>(request: GraphRequest<IdentityOrder, Variables>): Promise<string | undefined> => {
    let refusal = genericError();
    const messageOf = (outcome: SendingEnd<void>['outcome']) =>
      ({
        accepted: t('modules.uniqueID.endModal.titlePwd'),
        refused: refusal,
        unanswered: t('modules.uniqueID.orderUnanswered'),
      })[outcome];

    // If an earlier one stands, its code is spent and its password is the present one: that refuses this one too.
    const mayStand = sending.isUnanswered;

    async function send(): Promise<void> {
      await submit(request, {
        onError(message, code) {
          refusal = message;
          const isUnclear = mayStand && code !== SubmitIdentityError.GQL_PWD_EQUALS_LOGIN;
          throw isUnclear ? new Unconfirmed() : new Refusal(message);
        },
      });
    }

    await sending.send(send, {
      isThere,
      news: ({ outcome }) => ({ title: messageOf(outcome) }),
      ...nothingToRead,
    });
    return sending.end && (sending.isAccepted ? '' : messageOf(sending.end.outcome));
  };
}

/** Gives the signed-in person a login of their own. */
export function useSubmitForm() {
  const { authStore } = useStores();
  const send = useIdentityOrder();
  return async (identity: { login: string; password: string; numero: string }) => {
    const { idIdentite } = authStore;
    if (!idIdentite) return genericError();
    return send({
      query: COMMANDE_GESTION_IDENTITE_ID_UNIQUE,
      variables: { context: 'PERSONNALISATION_LOGIN', idIdentite, ...identity },
    });
  };
}
