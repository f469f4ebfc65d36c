import { stateRequest } from '@/core/appFlow/useAppFlow';
import type { RequestInfo } from '@/core/appFlow/useAppFlow';
import { ERROR_AUTH_TYPE, errorAuth } from '@/core/utils/loginErrors';

interface Reason {
  subcode: string | null;
  /** What the screens are told; by default, what the subcode means. */
  description?: string;
  /** What the event log is told, never a token; by default the subcode. */
  message?: string;
  /** Where the sign-in stopped. */
  area?: 'oAuth2' | 'graphql' | 'Druvian';
  detail?: unknown;
}

/** Of an error only what it says: HTTP clients hang whole requests on theirs, with the bearer. */
const describe = (detail: unknown) =>
  detail
    ? JSON.stringify(detail instanceof Error ? { name: detail.name, message: detail.message } : detail)
    : '';

/** Why somebody is not let in. */
export class SignInRefusal extends Error {
  readonly requestInfo: RequestInfo;

  constructor({ subcode, area = 'graphql', detail, ...texts }: Reason) {
    super(texts.message ?? subcode ?? '');
    this.name = `login: error ${area} ${describe(detail)}`;
    const { description = errorAuth(subcode) } = texts;
    this.requestInfo = { description, isError: true, requestState: stateRequest.RECEIVED, subcode };
  }

  /** What failed on the way, rather than being refused, has no subcode of its own. */
  static from(failure: unknown): SignInRefusal {
    if (failure instanceof SignInRefusal) return failure;
    return new SignInRefusal({ subcode: ERROR_AUTH_TYPE.DEFAULT, detail: failure });
  }
}
