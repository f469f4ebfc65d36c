import { Button } from '@/design/editions/blockedCalls';
import { useIsWebArea, useResolverNavigate } from '@/packages/kit';

import { externalUrls } from '../rules';
import { useStores } from '../stores';
import { t } from '../wording.fr';

export function ReturnButton() {
  const { blockedCallsStore, onComplete } = useStores();
  const navigate = useResolverNavigate();
  const isWebArea = useIsWebArea();

  function leave() {
    navigate({ name: 'OfferScreen', path: externalUrls.Offer(blockedCallsStore.contractId) });
    if (!isWebArea) onComplete?.();
  }

  return (
    <Button variant="PRIMARY" testId="blockedCallsCta" onClick={leave}>
      {t('screens.BlockedCalls.components.cta')}
    </Button>
  );
}
