import { pascalToSnake } from './pascalToSnake';

/** Where the web customer area keeps its signed-in session, in the browser's session storage. */
export enum SessionKeys {
  ACCESS_TOKEN = 'k715-access_token',
  AMR = 'k715-amr',
  APP_VERSION = 'k715-app-version',
  JWT = 'k715-id_token',
  TRACKER_ID = 'k715-tracker-id',
  USER_ID = 'k715-user-id',
  USER_LOGIN = 'k715-user-login',
  USER_TYPE = 'k715-user-type',
}

type Reader =
  | 'getAccessToken'
  | 'getAmr'
  | 'getAppVersion'
  | 'getJwt'
  | 'getTrackerId'
  | 'getUserId'
  | 'getUserLogin'
  | 'getUserType';

interface HostPage {
  TAVEX?: { stores?: { app?: { person?: { id?: string } } } };
  sessionStorage?: Pick<Storage, 'getItem'>;
}

const page = globalThis as HostPage;

function read(name: string): string | null {
  if (!Object.hasOwn(SessionKeys, name)) return null;
  const value = page.sessionStorage?.getItem(SessionKeys[name as keyof typeof SessionKeys]) ?? null;
  return name === 'USER_ID' ? value || page.TAVEX?.stores?.app?.person?.id || '' : value;
}

/** Reads the session of the web customer area: `getTrackerId()` reads TRACKER_ID. The application has none. */
export const session = new Proxy({} as Record<Reader, () => string | null>, {
  get: (_, operation) => () => read(pascalToSnake(String(operation).replace('get', ''))),
});
