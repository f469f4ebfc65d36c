import { keychain } from '@/platform/keychain';

/** What makes the application the administrator of the box at home. */
export interface LocalAccess {
  boxToken: string;
  expiry: string;
  refreshToken: string;
  /** The code of the pairing, without which its token can't be renewed. */
  code: string;
  cookie: string;
}

export type RenewalGrant = Pick<LocalAccess, 'code' | 'cookie' | 'refreshToken'>;

export const noAccess: LocalAccess = { boxToken: '', expiry: '', refreshToken: '', code: '', cookie: '' };

const service = 'valmorinBoxAccess';

export async function readAccess(): Promise<LocalAccess> {
  const entry = await keychain.read(service);
  return entry ? { ...noAccess, ...(JSON.parse(entry.secret) as Partial<LocalAccess>) } : noAccess;
}

export const writeAccess = (access: LocalAccess): Promise<void> =>
  access.boxToken
    ? keychain.write(service, { account: 'box', secret: JSON.stringify(access) }, { isProtected: false })
    : keychain.remove(service);

/** A network that the customer has just changed. */
export interface NewAccess {
  ssid: string;
  password: string;
  protocol: string;
  /** False as long as the change has no response. */
  isConfirmed: boolean;
}

const wifiService = 'valmorinNewWifi';
/** For how long a changed Wi-Fi is offered to the phone that has lost it, in milliseconds: a day. */
const joiningTime = 86_400_000;

export async function readNewAccess(): Promise<NewAccess | undefined> {
  const entry = await keychain.read(wifiService);
  const isLate = !entry || Date.now() > Number(entry.account) + joiningTime;
  return isLate ? undefined : (JSON.parse(entry.secret) as NewAccess);
}

export const writeNewAccess = (access: NewAccess | undefined): Promise<void> =>
  access
    ? keychain.write(
        wifiService,
        { account: String(Date.now()), secret: JSON.stringify(access) },
        { isProtected: false },
      )
    : keychain.remove(wifiService);
