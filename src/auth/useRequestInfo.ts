import { useCallback, useState } from 'react';
import type { Dispatch, SetStateAction } from 'react';

import { initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { RequestInfo } from '@/core/appFlow/useAppFlow';

import { initial } from './requestStates';

export type ReportRequest = Dispatch<SetStateAction<RequestInfo>>;

/** Where the requests of one way to sign in stand. */
export function useRequestInfo() {
  const [requestInfo, report] = useState(initialRequestInfo);
  const reset = useCallback(() => report(initial), []);
  return { requestInfo, report, reset };
}
