import type { SecuringInput, StubsInput } from '@/core/appFlow/useAppFlow';
import { buildSettings } from '@/core/config/buildSettings';
import { currentEnvType } from '@/core/config/environments';
import { Service, stateAppFlow } from '@/core/enums';
import { userState } from '@/core/session/userState';
import type { RootStore } from '@/core/stores';

import type { SignInOutcome } from './SignInOutcome';

export interface Senders {
  sendSecuring(request: SecuringInput): Promise<string | false>;
  sendStubs(request: StubsInput): Promise<string | false>;
}

/** What the session holds, or else the keychain, which may ask for the owner's finger first. */
async function findSecret({ biometryStore }: RootStore, held: string, service: Service) {
  if (held) return { secret: held, useKeychain: false };
  const kept = await biometryStore.getValueFromBiometry(service);
  return { secret: kept ? kept.secret : '', useKeychain: true };
}

/** An older version remembered its customers by an identifier, which the stub back ends alone still take. */
const isIdTaken = () => currentEnvType === 'LOCAL';

async function signInByKeptSecret(stores: RootStore, senders: Senders): Promise<SignInOutcome> {
  const { appFlowStore, authStore, kaleon } = stores;
  const outcome = { useLoginPwd: false, hasCredential: true };

  const refresh = await findSecret(stores, authStore.refreshToken, Service.REFRESH_TOKEN);
  // Developers' tools let somebody in without one: the sign-on knows nothing of what they leave in its place.
  if (refresh.secret === buildSettings.STUB_REFRESH_TOKEN) {
    return { ...outcome, authResult: false, useKeychain: refresh.useKeychain };
  }
  if (refresh.secret) {
    authStore.setRefreshToken(refresh.secret);
    appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH);
    const authResult = await senders.sendSecuring({ codes: [], tryRtk: true });
    return { ...outcome, authResult, useKeychain: refresh.useKeychain };
  }

  const { secret, useKeychain } = isIdTaken()
    ? await findSecret(stores, authStore.rme, Service.RMEID)
    : refresh;
  if (secret) {
    authStore.setRme(secret);
    appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH);
    return { ...outcome, authResult: await senders.sendStubs({ rmeId: secret }), useKeychain };
  }
  kaleon.traceError({ message: `useKeychain: ${useKeychain}`, name: 'login: error rtk empty' });
  return { ...outcome, authResult: false, useKeychain };
}

/** Signs in by the codes that the sign-on's page gave or, as asked, by what the phone kept. */
export async function getUserSecuringAuth(
  stores: RootStore,
  senders: Senders,
  { codes, tryRtk = false }: SecuringInput,
): Promise<SignInOutcome> {
  const { appFlowStore, authStore, biometryStore, signOuts } = stores;
  const refused = {
    authResult: false,
    useKeychain: false,
    useLoginPwd: false,
    hasCredential: false,
  } as const;

  // The one who is leaving takes their secrets along, and a renewal does not bring them back.
  const isRenewal = tryRtk && authStore.isAuthent;
  await signOuts.settled();
  if (isRenewal && !authStore.isAuthent) return refused;
  // What an earlier install left in the keychain is of no use to this one.
  if (appFlowStore.userState === userState.firstLaunch && biometryStore.hasDataInKeychain) {
    await biometryStore.deleteAllSecretsFromBiometry();
    // Unless it was this one's form for a new password that put the login there.
    if (!stores.uniqueIdStore.skipOnboarding) return refused;
  }
  // It would ask for its owner's finger in vain, and keep a session at their sign-out.
  if (!isIdTaken() && biometryStore.biometricValuesInfos[Service.RMEID]?.stored) {
    await biometryStore.deleteSecretFromBio(Service.RMEID);
  }
  if (tryRtk) {
    appFlowStore.setIsSecuringAuthStart(true);
    try {
      const outcome = await signInByKeptSecret(stores, senders);
      // Before the attempt counts as over: otherwise it would seem for a moment that it let nobody in.
      if (outcome.authResult !== false) appFlowStore.setAppFlowState(stateAppFlow.USER_WITHOUT_DATA);
      return outcome;
    } finally {
      appFlowStore.setIsSecuringAuthStart(false);
    }
  }
  const [code, verifier = ''] = codes;
  if (code === undefined) return refused;
  appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH);
  // It may be somebody else's, whose sign-in failed before: a retry of this one must not let them in.
  authStore.setRefreshToken('');
  const authResult = await senders.sendSecuring({ codes: [code, verifier] });
  return { ...refused, authResult, useLoginPwd: true };
}
