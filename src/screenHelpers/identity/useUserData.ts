import { useEffect, useState } from 'react';

import { getUrl } from '@/core/config/urls';
import { askApiAs } from '@/core/gateway/askApi';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';

interface UserData {
  idIdentite: string;
  idPersonne: string;
}

type UserInfo = Maybe<{ id_identite?: string; id_personne: string }>;

/**
 * Whom an access token belongs to; undefined until that is known, and when it can't be found out. Another `attempt`
 * asks again.
 */
export function useUserData(accessToken: Maybe<string>, attempt = 0): UserData | undefined {
  const stores = useStores();
  const [userData, setUserData] = useState<UserData>();

  useEffect(() => {
    if (!accessToken) return undefined;
    let isCurrent = true;
    const take = (data?: UserData) => isCurrent && setUserData(data);
    askApiAs<UserInfo>(stores, accessToken, getUrl({ key: 'userInfo' }).url, { body: {} })
      .then((info) => {
        if (info && info.id_identite === undefined) throw new Error('The answer names nobody');
        if (!info?.id_identite) return take();
        stores.kaleon.traceInfo('useUserData Success', 'useUserData');
        take({ idIdentite: info.id_identite, idPersonne: info.id_personne });
      })
      .catch((error: unknown) => {
        stores.kaleon.traceError(error, 'useUserData');
        take();
      });
    return () => void (isCurrent = false);
  }, [accessToken, attempt, stores]);

  return userData;
}
