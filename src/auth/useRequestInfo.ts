import { useCallback, useState } from 'react';
import type { Dispatch, SetStateAction } from 'react';

import { initialRequestInfo, stateRequest } from '@/core/appFlow/useAppFlow';
import type { RequestInfo } from '@/core/appFlow/useAppFlow';

export type ReportRequest = Dispatch<SetStateAction<RequestInfo>>;

/** Where the requests of one way to sign in stand, for as long as whoever asks is on screen. */
export function useRequestInfo() {
  const [requestInfo, report] = useState(initialRequestInfo);
  const reset = useCallback(
    () =>
      report(({ description }) => ({
        description,
        isError: false,
        requestState: stateRequest.INITIAL,
        subcode: null,
      })),
    [],
  );
  return { requestInfo, report, reset };
}
