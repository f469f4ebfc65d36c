import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { t } from '../wording.fr';
import { ErrorNotification } from './ErrorNotification';

/** Which of the two the customer would see, and doesn't. When the lines failed too, their own notice says it all. */
function useMissing(): 'names' | 'order' | 'namesAndOrder' | undefined {
  const { hasFailed, haveNamesFailed, lineSelectorListAll, order } = useStores().lineSelectoreStore;
  const { isDelegatedOrRestricted, isHolder } = useProfileRights();
  if (hasFailed) return undefined;
  const lacksNames = haveNamesFailed && isHolder;
  const lacksOrder = order.chosen.hasFailed && !isDelegatedOrRestricted && lineSelectorListAll.length > 1;
  if (lacksNames) return lacksOrder ? 'namesAndOrder' : 'names';
  return lacksOrder ? 'order' : undefined;
}

interface NamesAndOrderNoticeProps {
  /** Parts it from what follows, where the layout leaves no gaps. */
  spacer?: ReactNode;
}

/** Stands above lines that can all be used, but may lack the names or the order that the customer gave them. */
export const NamesAndOrderNotice = observer(function NamesAndOrderNotice({
  spacer,
}: NamesAndOrderNoticeProps) {
  const stores = useStores();
  const { lineSelectoreStore } = stores;
  const missing = useMissing();
  if (!missing) return null;

  function ask() {
    const client = graphClientFor(stores);
    return Promise.all([
      lineSelectoreStore.haveNamesFailed && lineSelectoreStore.fetchPersonalizedContracts(client),
      lineSelectoreStore.order.chosen.hasFailed && lineSelectoreStore.initLinesOrder(client),
    ]);
  }

  return (
    <>
      <ErrorNotification
        title={t(`common.linesNotice.${missing}`)}
        subtitle={t('common.linesNotice.subtitle')}
        onRetry={ask}
      />
      {spacer}
    </>
  );
});
