import type { SecuringInput } from '@/core/appFlow/useAppFlow';
import { GraphQLErrorsSingleton } from '@/core/gateway/GraphQLErrorsSingleton';
import type { TraceDetails } from '@/core/logger/KaleonHandler';
import { isInternetMissing, isNetwork } from '@/core/services/isNetwork';
import type { OAuth2Answer } from '@/core/services/oauth2';
import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';

import { accepted, dropped, offline, sent } from '../requestStates';
import { SignInRefusal } from '../SignInRefusal';
import type { ReportRequest } from '../useRequestInfo';
import { keepRefreshToken } from './keepRefreshToken';
import { letIn } from './letIn';
import type { SecuringTools } from './letIn';

interface Tools extends SecuringTools {
  report: ReportRequest;
}

const context = 'useSecuringAuth';

/** A sign-in by code replaces a renewal that still hangs, which then counts for nothing, however it ends. */
let codesSent = 0;

function refuseOffline({ stores, report }: Tools, hasRtk: boolean): false {
  report(offline);
  stores.kaleon.traceError({ message: 'Network offline', name: 'login: error oauth2' }, context, { hasRtk });
  return false;
}

function refuse(
  { requestInfo, message, name }: SignInRefusal,
  { stores, report }: Tools,
  details: TraceDetails,
): false {
  report(requestInfo);
  stores.kaleon.traceError({ message, name }, context, details);
  return false;
}

const unanswered = () =>
  new SignInRefusal({
    subcode: ERROR_AUTH_TYPE.DEFAULT,
    message: 'no answer to the renewal',
    area: 'oAuth2',
  });

/** Without a refresh token that is good for anything, nothing that it opened may stay. */
function endSession({ resetUserInfo }: RootStore): void {
  void resetUserInfo({ isRefused: true });
  GraphQLErrorsSingleton.getInstance().resetGraphQLError();
}

/** The old token is spent once a new one is used, so the keychain has its successor before anybody else does. */
async function refresh(stores: RootStore, refreshToken?: string): Promise<OAuth2Answer | undefined> {
  const answer = await stores.authStore.fetchOauth2RefreshToken(refreshToken);
  if (answer?.refresh_token) await keepRefreshToken(stores, answer.refresh_token);
  return answer;
}

async function validate(
  answer: OAuth2Answer | undefined,
  attempt: Tools & { isByCode: boolean; isLasting: IsLasting; hasRtk: boolean },
): Promise<string | false> {
  const { stores, report, isByCode, isLasting, hasRtk } = attempt;
  const { kaleon } = stores;
  try {
    const idPerson = await letIn(answer, attempt);
    report(accepted);
    kaleon.traceInfo('login: successfull useSecuringAuth');
    return idPerson;
  } catch (failure) {
    // A code without an answer may never have reached the sign-on. A refresh token got tokens, or was refused.
    const isOffline = isByCode && !answer ? await isInternetMissing() : !(await isNetwork());
    if (!isLasting()) {
      report(dropped);
      return false;
    }
    if (isOffline) return refuseOffline(attempt, hasRtk);
    return refuse(SignInRefusal.from(failure), attempt, { hasRtk, rtk: Boolean(answer?.refresh_token) });
  }
}

/**
 * Signs in by a code and its verifier, or by the refresh token. Resolves to the person's id, which may be
 * empty, or to false; why it failed goes to `report`.
 */
export async function sendSecuringRequest(
  request: SecuringInput,
  tools: Tools,
  refreshToken?: string,
): Promise<string | false> {
  const { stores, report } = tools;
  const { authStore, signOuts } = stores;
  const { codes, tryRtk: hasRtk = false } = request;
  const isByCode = Boolean(codes[0]);
  if (isByCode) codesSent += 1;
  const begun = codesSent;
  report(sent);
  if (!(await isNetwork())) return refuseOffline(tools, hasRtk);

  await signOuts.settled();
  const isPresent = signOuts.watch();
  let isLasting = () => isPresent() && begun === codesSent;
  if (!isByCode && !refreshToken && !authStore.refreshToken) {
    // The one who has just signed out took it along.
    report(dropped);
    return false;
  }
  // A code counts whatever the session holds: that may be another person's.
  const answer = await (isByCode ? authStore.fetchOauth2Info(codes) : refresh(stores, refreshToken));
  if (!answer && !isByCode && isLasting()) {
    // Only a token that was refused is gone. With any other one the session goes on, and is renewed later.
    if (authStore.refreshToken) {
      return (await isInternetMissing())
        ? refuseOffline(tools, hasRtk)
        : refuse(unanswered(), tools, { hasRtk });
    }
    endSession(stores);
    isLasting = signOuts.watch();
  }
  return validate(answer, { ...tools, isByCode, isLasting, hasRtk });
}
