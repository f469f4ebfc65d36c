import { runInAction } from 'mobx';

import type { StubsInput } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import type { GraphClientFactory } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { isAllContractsResigned } from '@/core/utils/contracts';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';
import { push } from '@/platform/push';

import { checkGateway, readCustomerContracts } from '../customerContracts';
import { accepted } from '../requestStates';
import { SignInRefusal } from '../SignInRefusal';
import type { ReportRequest } from '../useRequestInfo';
import { isPayloadValid, withoutSecrets } from './SignOnResult';
import type { SignOnPayload, SignOnResult } from './SignOnResult';

export interface StubTools {
  stores: RootStore;
  createClient: GraphClientFactory;
  report: ReportRequest;
}

function openSession({ authStore, biometryStore }: RootStore, payload: SignOnPayload): void {
  const { ACCESS_TOKEN, RME_ID, COOKIES, CAS_USER_INFO = {}, TGT_ID = '', COGNITO_TOKEN = '' } = payload;
  const { login = '', id_personne = '', id_identite = '' } = CAS_USER_INFO;
  const isKept = biometryStore.biometricValuesInfos[Service.RMEID]?.needToBeUpdated;
  if (isKept) void biometryStore.updateService(Service.RMEID, RME_ID);
  runInAction(() => {
    authStore.setCognitoToken(COGNITO_TOKEN);
    authStore.setAuthToken(ACCESS_TOKEN);
    authStore.setRme(RME_ID);
    authStore.setCookie(COOKIES);
    authStore.setLogin(login);
    authStore.setIdPersonne(id_personne);
    authStore.setIdIdentite(id_identite);
    authStore.setTgtId(TGT_ID);
  });
}

/** Unlike the sign-on of today, this one has no place for customers whose contracts have all ended. */
async function letIn(result: SignOnResult, { stores, createClient }: StubTools): Promise<string> {
  const { authStore, distantConfigStore } = stores;
  const { payload, errorSubCode = '' } = result;
  if (!isPayloadValid(payload)) {
    throw new SignInRefusal({ subcode: errorSubCode, message: withoutSecrets(result), area: 'Druvian' });
  }
  const accessToken = payload.ACCESS_TOKEN;
  const idPerson = payload.CAS_USER_INFO?.id_personne ?? '';
  await checkGateway();
  const client = createClient(authStore.authToken);
  const { contracts } = await readCustomerContracts(client, { idPerson, accessToken });
  if (isAllContractsResigned(contracts)) {
    throw new SignInRefusal({ subcode: ERROR_AUTH_TYPE.ERROR_USER_RESIGNED });
  }
  openSession(stores, payload);
  void distantConfigStore.fetchToggles({ accessToken });
  push.setNamedUser(idPerson);
  return idPerson;
}

/** Lets a customer in by what the older sign-on says of them. Resolves to the person's id, or to false. */
export async function validatePayload(
  result: SignOnResult,
  request: StubsInput,
  tools: StubTools,
): Promise<string | false> {
  const { stores, report } = tools;
  const { kaleon } = stores;
  try {
    const idPerson = await letIn(result, tools);
    report(accepted);
    kaleon.traceInfo('login: successfull useAuth');
    return idPerson;
  } catch (failure) {
    const { requestInfo, message, name } = SignInRefusal.from(failure);
    report(requestInfo);
    // Whoever runs the stub gateway knows that it is down.
    if (requestInfo.subcode === ERROR_AUTH_TYPE.GRAPHQL_DOWN) return false;
    const { authentName = '', tryRme: hasRme, rmeId } = request;
    const details = { authentName: `authentName: ${authentName}`, hasRme, rme: Boolean(rmeId) };
    kaleon.traceError({ message, name }, 'useAuth', details);
    return false;
  }
}
