import { observer } from 'mobx-react-lite';

import { Screen } from '@/components/screen/Screen';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { BoxDiscounts } from '../discounts/BoxDiscounts';
import { DetailsSection } from '../discounts/DetailsSection';
import { GlobalDiscountsSection } from '../discounts/GlobalDiscountsSection';
import { t } from '../discounts/wording.fr';

/** What the customer saves each month: in all, then line by line. */
export const MyDiscountsDetailsScreen = observer(function MyDiscountsDetailsScreen() {
  const { isHolder } = useProfileRights();
  return (
    <Screen title={t('common.solvantaHomeScreen.myDiscountDetails.title')} scroll={false} padded={false}>
      <DetailsSection
        above={<GlobalDiscountsSection />}
        below={isHolder ? <BoxDiscounts isHome={false} /> : null}
      />
    </Screen>
  );
});
