/*
 * Draws the row of shortcuts at the head of the shop. The account's type picks the entries through
 * getShoppingAccessData, and each ShopAccessItem gets the contract id that its page will be about.
 * The store's account entry decides between silence, healing and a visible error, and one reload
 * function serves both remedies.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Column, Columns, GapSize } from '@/design/app';
import { useTextScale } from '@/design/helpers/useTextScale';
import { useHealing } from '@/screenHelpers/screen/useHealing';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { getShoppingAccessData } from '../rules';
import { useShopAccess } from '../useShopAccess';
import { t } from '../wording.fr';
import { ShopAccessItem } from './ShopAccessItem';
import { ShopSection } from './ShopSection';

/** On a narrow phone, a quarter of the row would break a title's word in two. */
const titleWidth = 76;

/** The ways into the operator's pages that fit the account. */
export const HeaderShopScreen = observer(function HeaderShopScreen() {
  const { shoppingStore } = useStores();
  const { accessType, contractId } = useShopAccess();
  const reload = useSessionReload();
  const { hasFailed, isPartial } = shoppingStore.account;
  // A partial answer goes to useHealing with the reload, so the notification below leaves it out
  // and shows only for a failure that isn't partial.
  useHealing(isPartial, reload);
  // The minimum follows the reader's text size: at a scale of 1.5, a column keeps at least 114.
  const minWidth = titleWidth * useTextScale();

  return (
    <ShopSection title={t('modules.shopping.header.title')}>
      <Columns scrollable fullBleed gap={GapSize.ONE}>
        {getShoppingAccessData(accessType).map((item) => (
          <Column key={item.title} size={3} style={{ minWidth }}>
            <ShopAccessItem shopAccesInfo={item} currentContractId={contractId} />
          </Column>
        ))}
      </Columns>
      {hasFailed && !isPartial && (
        <ErrorNotification title={t('modules.shopping.header.error')} onRetry={reload} />
      )}
    </ShopSection>
  );
});
