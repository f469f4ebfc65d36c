import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Column, Columns, GapSize } from '@/design/app';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { getShoppingAccessData } from '../rules';
import { useShopAccess } from '../useShopAccess';
import { t } from '../wording.fr';
import { ShopAccessItem } from './ShopAccessItem';
import { ShopSection } from './ShopSection';

/** The ways into the operator's pages that fit the account. */
export const HeaderShopScreen = observer(function HeaderShopScreen() {
  const { shoppingStore } = useStores();
  const { accessType, contractId } = useShopAccess();
  const reload = useSessionReload();

  return (
    <ShopSection title={t('modules.shopping.header.title')}>
      <Columns scrollable fullBleed gap={GapSize.ONE}>
        {getShoppingAccessData(accessType).map((item) => (
          <Column key={item.title} size={3} style={styles.column}>
            <ShopAccessItem shopAccesInfo={item} currentContractId={contractId} />
          </Column>
        ))}
      </Columns>
      {shoppingStore.account.hasFailed && (
        <ErrorNotification title={t('modules.shopping.header.error')} onRetry={reload} />
      )}
    </ShopSection>
  );
});

// On a narrow phone, a quarter of the row would break a title's word in two.
const styles = StyleSheet.create({ column: { minWidth: 76 } });
