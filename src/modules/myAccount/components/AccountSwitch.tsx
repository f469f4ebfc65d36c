import type { ReactNode } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

import { useFetch } from '../useVisit';
import { t } from '../wording.fr';
import { SkeletonCard } from './Card';

interface AccountSwitchProps {
  skeleton?: ReactNode;
  children: ReactNode;
}

/** Shows what needs the account. That is loaded after the sign-in; when it is missing, each visit asks again. */
export function AccountSwitch({ skeleton = <SkeletonCard />, children }: AccountSwitchProps) {
  const stores = useStores();
  const { account, fetchAccount } = stores.myAccountStore;
  const reload = useFetch((client, idPerson) => fetchAccount({ stores, client, idPerson }));

  useFocusEffect((isFocused) => {
    const isMissing = account.hasFailed || (!account.value && !account.isLoading);
    if (isFocused && isMissing && stores.authStore.idPerson) void reload();
  }, []);

  return (
    <LoadSwitch entry={account} onRetry={reload} skeleton={skeleton} errorTitle={t('modules.myAccount.errors.account')}>
      {children}
    </LoadSwitch>
  );
}
