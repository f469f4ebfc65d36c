import { useState } from 'react';
import type { ReactNode } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useStores } from '@/core/stores';

import { useVisit } from '../useVisit';
import { t } from '../wording.fr';
import { SkeletonCard } from './Card';

interface AccountSwitchProps {
  skeleton?: ReactNode;
  /** Stands below the notice while nothing is known of the account. */
  fallback?: ReactNode;
  children: ReactNode;
}

/** Shows what needs the account. That is loaded after the sign-in; when it is missing, each visit asks again. */
export function AccountSwitch({ skeleton = <SkeletonCard />, fallback, children }: AccountSwitchProps) {
  const stores = useStores();
  const { account, fetchAccount } = stores.myAccountStore;
  const [isMissing] = useState(() => account.hasFailed || (!account.value && !account.isLoading));
  const retry = useVisit((client, idPerson) => fetchAccount({ stores, client, idPerson }), isMissing);

  return (
    <LoadSwitch
      entry={account}
      onRetry={retry}
      skeleton={skeleton}
      fallback={fallback}
      errorTitle={t('modules.myAccount.errors.account')}
    >
      {children}
    </LoadSwitch>
  );
}
