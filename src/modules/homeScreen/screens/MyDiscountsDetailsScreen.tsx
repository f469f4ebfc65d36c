import { observer } from 'mobx-react-lite';

import { GreyBackground } from '@/components/layout/GreyBackground';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { BoxDiscounts } from '../discounts/BoxDiscounts';
import { DetailsSection } from '../discounts/DetailsSection';
import { GlobalDiscountsSection } from '../discounts/GlobalDiscountsSection';

/** What the customer saves each month: in all, then line by line. */
export const MyDiscountsDetailsScreen = observer(function MyDiscountsDetailsScreen() {
  const { isHolder } = useProfileRights();
  return (
    <GreyBackground safeBottom>
      <DetailsSection
        above={<GlobalDiscountsSection />}
        below={isHolder ? <BoxDiscounts isHome={false} /> : null}
      />
    </GreyBackground>
  );
});
