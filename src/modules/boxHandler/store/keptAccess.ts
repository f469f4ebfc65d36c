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
