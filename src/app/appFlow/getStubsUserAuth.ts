import type { StubsInput } from '@/core/appFlow/useAppFlow';
import { Service, stateAppFlow } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { removeSpaces, removeStartEndSpaces } from '@/core/utils/texts';

import type { Senders } from './getUserSecuringAuth';
import type { SignInOutcome } from './SignInOutcome';

/** Signs in as an account of the local environment. */
export async function getStubsUserAuth(
  { appFlowStore, biometryStore }: RootStore,
  send: Senders['sendStubs'],
  input: StubsInput,
): Promise<SignInOutcome> {
  const outcome = { useKeychain: false, useLoginPwd: true, hasCredential: false };
  const isComplete = input.login && input.pwd && input.authentName;
  if (!isComplete && !input.tryRme) return { ...outcome, authResult: false };

  const login = input.login && removeSpaces(input.login);
  const authentName = input.authentName && removeStartEndSpaces(input.authentName);
  appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_AUTH);
  if (authentName) void biometryStore.setValueBiometric(false, authentName, Service.AUTHENTNAME);
  return { ...outcome, authResult: await send({ ...input, login, authentName }) };
}
