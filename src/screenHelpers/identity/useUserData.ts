import { useEffect, useState } from 'react';

import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { reachable } from '@/platform/addresses';

export interface UserData {
  idIdentite: string;
  idPersonne: string;
}

type UserInfo = Maybe<{ id_identite?: string; id_personne: string }>;

async function askUserInfo(accessToken: string): Promise<UserInfo> {
  // The token may not be that of the person who is signed in, so the application's client stays out of it.
  const response = await fetch(reachable(getUrl({ key: 'userInfo' }).url), {
    method: 'POST',
    headers: { Authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' },
    body: '{}',
  });
  if (!response.ok) throw new Error(`Status ${response.status}`);
  const text = await response.text();
  return text ? (JSON.parse(text) as UserInfo) : null;
}

/**
 * Whom an access token belongs to; undefined until that is known, and when it can't be found out. Another `attempt`
 * asks again.
 */
export function useUserData(accessToken: Maybe<string>, attempt = 0): UserData | undefined {
  const { kaleon } = useStores();
  const [userData, setUserData] = useState<UserData>();

  useEffect(() => {
    if (!accessToken) return undefined;
    let isCurrent = true;
    const take = (data?: UserData) => isCurrent && setUserData(data);
    askUserInfo(accessToken)
      .then((info) => {
        if (info && info.id_identite === undefined) throw new Error('The answer names nobody');
        if (!info?.id_identite) return take();
        kaleon.traceInfo('useUserData Success', 'useUserData');
        take({ idIdentite: info.id_identite, idPersonne: info.id_personne });
      })
      .catch((error: unknown) => {
        kaleon.traceError(error, 'useUserData');
        take();
      });
    return () => void (isCurrent = false);
  }, [accessToken, attempt, kaleon]);

  return userData;
}
