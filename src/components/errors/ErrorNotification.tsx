import { useState } from 'react';

import { Alert, Link, StatusState, Text } from '@/design/app';

import { t } from '../wording.fr';

interface ErrorNotificationProps {
  /** Says what is missing, where its place does not. */
  title?: string;
  /** Asks for the data again; settles with the answer. */
  onRetry?: () => unknown;
}

/** Stands in place of a block whose data is missing. */
export function ErrorNotification({ title, onRetry }: ErrorNotificationProps) {
  const [isBusy, setBusy] = useState(false);

  async function retry() {
    setBusy(true);
    try {
      await onRetry?.();
    } finally {
      setBusy(false);
    }
  }

  return (
    <Alert
      status={StatusState.WARNING}
      title={title ?? t('common.notificationError.title')}
      description={
        <>
          <Text>{t('common.notificationError.subtitle')}</Text>
          {onRetry &&
            (isBusy ? (
              <Text aria-live="polite">{t('common.retrying')}</Text>
            ) : (
              <Link onClick={() => void retry()}>{t('common.retry')}</Link>
            ))}
        </>
      }
    />
  );
}
