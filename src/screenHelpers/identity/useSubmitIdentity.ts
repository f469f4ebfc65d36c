import { useCallback } from 'react';

import { confirmationOf, holdsNothing } from '@/core/gateway/ask';
import type { GraphError, GraphRequest } from '@/core/gateway/GraphClient';
import { useGraphClient } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';

import { t } from './wording.fr';

/** Why a new password or login was refused. The texts are the gateway's own codes. */
export enum SubmitIdentityError {
  NONE,
  GQL_OTHER,
  GQL_OLD_PWD_EQUALS_NEW = 'ANCIEN_MDP_EGAL_NOUVEAU',
  GQL_PWD_EQUALS_LOGIN = 'MDP_EGAL_LOGIN',
}

interface Callbacks<Data> {
  onCompleted?: (data: Data) => void;
  /** Told what to show the customer, and the gateway's code if it gave one. */
  onError?: (message: string, code?: string) => void;
}

const wordings: Record<string, string> = {
  [SubmitIdentityError.GQL_OLD_PWD_EQUALS_NEW]: 'errorOldPwd',
  [SubmitIdentityError.GQL_PWD_EQUALS_LOGIN]: 'errorId',
};

const codeOf = (error: GraphError | undefined): string | undefined =>
  (error?.extensions?.raw_body as { error?: string } | null | undefined)?.error;

/**
 * Sends the gateway what changes a login or a password. Returns false: the callbacks are told the outcome. Rejects when
 * the response leaves it open.
 */
export function useSubmitIdentity() {
  const { authStore } = useStores();
  const clientOf = useGraphClient();
  return useCallback(
    async <Data, Variables>(request: GraphRequest<Data, Variables>, callbacks: Callbacks<Data>) => {
      const answer = await clientOf(authStore.authToken).query(request);
      if (answer.errors && holdsNothing(answer.data)) {
        const code = codeOf(answer.errors[0]);
        const wording = wordings[code ?? ''] ?? 'errorOtherGeneric';
        callbacks.onError?.(t(`modules.accountForm.newPwd.${wording}`), code);
      } else {
        callbacks.onCompleted?.(confirmationOf(answer, (data) => data));
      }
      return false;
    },
    [authStore, clientOf],
  );
}
