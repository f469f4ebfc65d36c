import { when } from 'mobx';
import { useEffect, useState } from 'react';

import { renewalPatience, untilRenewed } from '@/auth/renewal';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { waitAtMost } from '@/core/utils/waitAtMost';
import { Button, Spacer, SpacerSize } from '@/design/app';
import { isRenewalOwed, useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { FailureCover, LoadingCover } from './covers';
import { t } from './wording.fr';

/**
 * Covers a page that would take the customer for a stranger, until their session is renewed. When that takes long, or
 * fails, they may try again, or go on without it. A renewal that comes later still ends the wait.
 */
export function SessionWait({ onEnd }: { onEnd: () => void }) {
  const stores = useStores();
  const reload = useSessionReload();
  const [isOverdue, setOverdue] = useState(false);

  async function renew() {
    setOverdue(false);
    await (isRenewalOwed(stores) ? waitAtMost(renewalPatience, reload()) : untilRenewed(stores));
    setOverdue(stores.authStore.isTokenSpent());
  }

  const begin = useEffectEvent(() => void renew());
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    begin();
    const renewal = when(() => !stores.authStore.isTokenSpent());
    renewal.then(
      () => stores.authStore.cookiesSet.then(end),
      () => {},
    );
    return () => renewal.cancel();
  }, [stores]);

  if (!isOverdue) return <LoadingCover />;
  return (
    <FailureCover title={t('components.webview.unknownTitle')} text={t('components.webview.unknownText')}>
      <Button variant="PRIMARY" onClick={() => void renew()}>
        {t('common.retry')}
      </Button>
      <Spacer size={SpacerSize.THREE} />
      <Button variant="SECONDARY" onClick={onEnd}>
        {t('components.webview.goOn')}
      </Button>
    </FailureCover>
  );
}
