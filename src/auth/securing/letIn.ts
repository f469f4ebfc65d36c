import { runInAction } from 'mobx';

import { buildSettings } from '@/core/config/buildSettings';
import { getURI } from '@/core/config/environments';
import type { GraphClientFactory } from '@/core/gateway/useGraphClient';
import type { OAuth2Answer } from '@/core/services/oauth2';
import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { isAllContractsResigned } from '@/core/utils/contracts';
import type { Cookie } from '@/platform/cookies/types';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

import { checkGateway, readCustomerContracts } from '../customerContracts';
import type { CustomerContracts } from '../customerContracts';
import { inAnHour } from '../webviewCookies';
import { forgetOthers } from './forgetOthers';
import { keepRefreshToken } from './keepRefreshToken';
import { readIdentity } from './readIdentity';
import type { Identity } from './readIdentity';

export interface SecuringTools {
  stores: RootStore;
  createClient: GraphClientFactory;
}

interface Attempt extends SecuringTools {
  isByCode: boolean;
  /** Whether nobody has signed out since the attempt began. */
  isLasting: IsLasting;
}

/** By this cookie the operator's web pages know the customer. */
const accessTokenCookie = (accessToken: string): Cookie => ({
  name: 'AUTHORIZE_ID',
  value: accessToken,
  path: '/',
  secure: true,
  httpOnly: true,
  expires: inAnHour(),
  domain: device.os() === 'android' ? buildSettings.COOKIE_DOMAIN : getURI('AUTH_COOKIE'),
});

/** Fills the session at once: nobody sees half of one. */
const openSession = (
  { appFlowStore, authStore }: RootStore,
  { accessToken, idToken, expiresIn, idPerson, login, idIdentite }: Identity,
  { contracts, areAllSigned }: CustomerContracts,
) =>
  runInAction(() => {
    authStore.setAuthToken(accessToken);
    authStore.setIdToken(idToken);
    authStore.accessTokenExpiresIn = expiresIn;
    authStore.setLogin(login);
    authStore.setIdPersonne(idPerson);
    authStore.setIdIdentite(idIdentite);
    authStore.setCookie({ ATK: accessTokenCookie(accessToken) });
    // Also without a code: a page that is opened outside signs the customer in there, by their ticket.
    appFlowStore.setInappbrowserLogout(false);
    if (areAllSigned) authStore.isCancelledCustomers = isAllContractsResigned(contracts);
  });

function checkPresence(isLasting: IsLasting): void {
  if (!isLasting()) throw new Error('Signed out meanwhile');
}

/** Lets in whoever the tokens were given to, if they are a customer. Resolves to the person's id. */
export async function letIn(answer: OAuth2Answer | undefined, attempt: Attempt): Promise<string> {
  const { stores, createClient, isByCode, isLasting } = attempt;
  const { authStore, distantConfigStore, globalDataStore } = stores;
  checkPresence(isLasting);
  const identity = readIdentity(authStore, answer);
  const { idPerson, accessToken, refreshToken } = identity;
  const { consulterPersonne: known } = globalDataStore.globalData ?? {};
  const contractsRequest = readCustomerContracts(createClient(authStore.authToken), {
    ...identity,
    isKnownHolder: idPerson === authStore.idPerson && !!known?.contratsSignes?.items?.length,
  });
  // Both are sent together, but a gateway that is down is the better reason for a refusal, and comes first.
  contractsRequest.catch(() => undefined);
  await checkGateway();
  await distantConfigStore.fetchToggles({ accessToken, id_personne: idPerson });
  const contracts = await contractsRequest;
  checkPresence(isLasting);

  // A refresh has put the new token in the old one's place already, and another one may have followed.
  if (isByCode) {
    // The toggles were the other's, who had asked for theirs in this run.
    if (await forgetOthers(stores, identity)) {
      await distantConfigStore.fetchToggles({ accessToken, id_personne: idPerson });
    }
    authStore.setRefreshToken(refreshToken);
    void keepRefreshToken(stores, refreshToken);
  }
  openSession(stores, identity, contracts);
  push.setNamedUser(idPerson);
  return idPerson;
}
