import { use } from 'react';

import { useStores } from '@/core/stores';
import { IconName, ToasterContext } from '@/design/app';

import { t } from './wording.fr';

/** Runs something that leaves the application, such as a call. When the phone can't do it, a toast says so. */
export function useAttempt(): (action: () => Promise<unknown>) => void {
  const { kaleon } = useStores();
  const toaster = use(ToasterContext);
  return (action) =>
    void action().catch((error: unknown) => {
      kaleon.traceError(error, 'MyAccount');
      toaster.show({
        title: t('modules.myAccount.errors.cannotOpen'),
        alert: 'ERROR',
        iconName: IconName.EXCLAMATION_CIRCLE,
      });
    });
}
