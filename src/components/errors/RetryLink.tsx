import { useState } from 'react';

import { Link, Text } from '@/design/app';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { t } from '../wording.fr';

/**
 * Sends a failed read again: on a press, and by itself when it has a new chance. Never give it an order. It stands in a
 * notice that is spoken, which then also says how the next try ends.
 */
export function RetryLink({ onRetry }: { onRetry: () => unknown }) {
  const [isBusy, setBusy] = useState(false);

  async function retry() {
    if (isBusy) return;
    setBusy(true);
    try {
      await onRetry();
    } finally {
      setBusy(false);
    }
  }

  useHealing(true, retry);

  if (isBusy) return <Text>{t('common.retrying')}</Text>;
  return <Link onClick={() => void retry()}>{t('common.retry')}</Link>;
}
