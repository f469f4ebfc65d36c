import { useCallback } from 'react';

import type { RequestInfo, StubsInput } from '@/core/appFlow/useAppFlow';
import { useGraphClient } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';

import { useRequestInfo } from '../useRequestInfo';
import { sendStubRequest } from './sendStubRequest';

interface StubAuth {
  requestInfo: RequestInfo;
  /** Resolves to the person's id, which may be empty, or to false after a failure. Never rejects. */
  sendRequestProxy(request: StubsInput): Promise<string | false>;
  /** Forgets the last request, except for what it said. */
  reset(): void;
}

/** Signs in as an account of the local environment. In any other environment every attempt fails. */
export function useAuth(): StubAuth {
  const stores = useStores();
  const createClient = useGraphClient();
  const { requestInfo, report, reset } = useRequestInfo();
  const sendRequestProxy = useCallback(
    (request: StubsInput) => sendStubRequest({ ...request }, { stores, createClient, report }),
    [stores, createClient, report],
  );
  return { requestInfo, sendRequestProxy, reset };
}
