import { RetryLink } from '@/components/errors/RetryLink';
import { Alert, Text } from '@/design/app';

import type { SectionAlert } from './sectionAlerts';

export const SectionAlertBox = ({ backgroundColor, description, onRetry, ...alert }: SectionAlert) => (
  <Alert
    isSpoken={!!onRetry}
    status={backgroundColor}
    description={
      onRetry ? (
        <>
          <Text>{description}</Text>
          <RetryLink onRetry={onRetry} />
        </>
      ) : (
        description
      )
    }
    {...alert}
  />
);
