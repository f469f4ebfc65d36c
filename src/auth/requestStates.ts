import { stateRequest } from '@/core/appFlow/useAppFlow';
import type { RequestInfo } from '@/core/appFlow/useAppFlow';

const { INITIAL, RECEIVED, SENT } = stateRequest;

/** The steps of a request to sign in. Each keeps what is to be said unless it has something to say itself. */
export const initial = ({ description }: RequestInfo): RequestInfo => ({
  description,
  isError: false,
  requestState: INITIAL,
  subcode: null,
});

export const sent = (before: RequestInfo): RequestInfo => ({ ...initial(before), requestState: SENT });

export const offline = ({ description }: RequestInfo): RequestInfo => ({
  description,
  isError: true,
  requestState: RECEIVED,
  subcode: 'MOBILE_ERROR_NETWORK_OFF',
});

/** Nobody waits for it any more; what another request has said meanwhile stays. */
export const dropped = (before: RequestInfo): RequestInfo =>
  before.requestState === SENT ? initial(before) : before;

export const accepted: RequestInfo = {
  description: 'Token received',
  isError: false,
  requestState: RECEIVED,
  subcode: null,
};
