import { Alert, StatusState, Text } from '@/design/app';

import { t } from '../wording.fr';
import { RetryLink } from './RetryLink';

interface ErrorNotificationProps {
  /** Says what is missing, where its place does not. */
  title?: string;
  subtitle?: string;
  /** Asks for the data again; settles with the answer. It is also called without a press, so it sends no order. */
  onRetry?: () => unknown;
}

/** Stands in place of a block whose data is missing. */
export const ErrorNotification = ({ title, subtitle, onRetry }: ErrorNotificationProps) => (
  <Alert
    isSpoken
    status={StatusState.WARNING}
    title={title ?? t('common.notificationError.title')}
    description={
      <>
        <Text>{subtitle ?? t('common.notificationError.subtitle')}</Text>
        {onRetry && <RetryLink onRetry={onRetry} />}
      </>
    }
  />
);
