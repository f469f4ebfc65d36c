import { useCallback } from 'react';

import type { RequestInfo, SecuringInput } from '@/core/appFlow/useAppFlow';
import { useGraphClient } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';

import { useRequestInfo } from '../useRequestInfo';
import { sendSecuringRequest } from './sendSecuringRequest';

interface SecuringAuth {
  requestInfo: RequestInfo;
  /** Resolves to the person's id, which may be empty, or to false after a failure. Never rejects. */
  sendSecuringRequestProxy(request: SecuringInput): Promise<string | false>;
  /** Forgets the last request, except for what it said. */
  reset(): void;
}

/** Signs in by a code that the browser brought back, or by the refresh token that `authStore` holds. */
export function useSecuringAuth(): SecuringAuth {
  const stores = useStores();
  const createClient = useGraphClient();
  const { requestInfo, report, reset } = useRequestInfo();
  const sendSecuringRequestProxy = useCallback(
    (request: SecuringInput) => sendSecuringRequest({ ...request }, { stores, createClient, report }),
    [stores, createClient, report],
  );
  return { requestInfo, sendSecuringRequestProxy, reset };
}
