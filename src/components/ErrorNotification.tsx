import { Alert, StatusState } from '@/design/app';

import { t } from './wording.fr';

/** Stands in place of a block whose data is missing. */
export function ErrorNotification() {
  return (
    <Alert
      status={StatusState.WARNING}
      title={t('common.notificationError.title')}
      description={t('common.notificationError.subtitle')}
    />
  );
}
