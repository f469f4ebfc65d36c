import type { StubsInput } from '@/core/appFlow/useAppFlow';
import { buildSettings } from '@/core/config/buildSettings';
import { currentEnvType } from '@/core/config/environments';
import { readRecord } from '@/core/persistence/readRecord';
import { storage } from '@/platform/storage';

import { accepted } from '../requestStates';
import { SignInRefusal } from '../SignInRefusal';
import type { SignOnResult } from './SignOnResult';
import { validatePayload } from './validatePayload';
import type { StubTools } from './validatePayload';

/** The account that the developer tools chose. */
interface StubAccount {
  /** The person's id. */
  loginUser: string;
  /** Whose data the stub gateway answers. */
  scope: string;
}

/** A password by which developers see a refusal. */
const refusedPassword = 'ko';

async function readAccount(): Promise<StubAccount | undefined> {
  const { loginUser, scope = '' } =
    readRecord(await storage.getItem('localLoginUser').catch(() => null)) ?? {};
  return typeof loginUser === 'string' && typeof scope === 'string' ? { loginUser, scope } : undefined;
}

const signOnResult = (idPerson: string): SignOnResult => ({
  payload: {
    ACCESS_TOKEN: buildSettings.STUB_ACCESS_TOKEN,
    CAS_USER_INFO: { id_personne: idPerson },
    COOKIES: { CORLANE_COOKIES: [] },
    RME_ID: buildSettings.STUB_REMEMBER_ME_ID,
    TGT_ID: '',
    isError: false,
  },
});

/**
 * Signs in as an account of the stub back ends, which ask for no password. Anywhere else nobody comes in this
 * way, and nothing changes.
 */
export async function sendStubRequest(request: StubsInput, tools: StubTools): Promise<string | false> {
  const { login, pwd = '' } = request;
  const { stores, report } = tools;
  if (currentEnvType !== 'LOCAL') return false;
  if (pwd.toLowerCase() === refusedPassword) {
    const subcode = pwd === refusedPassword ? 'INVALID_CUSTOMER_CREDENTIALS' : null;
    report(new SignInRefusal({ subcode }).requestInfo);
    return false;
  }
  await stores.signOuts.settled();
  const account = await readAccount();
  if (!account) return false;
  stores.envStore.setStubsScope(account.scope);
  report(accepted);
  return validatePayload(signOnResult(login || account.loginUser), request, tools);
}
