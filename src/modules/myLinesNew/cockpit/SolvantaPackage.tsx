/*
 * Sums up the line's plan in a card that opens the offer screen. Two stores feed it: the line
 * selector store gives the contract and its plan label, and myLinesStore gives the price and a
 * mobile's reconstructed label. The price is an observer of its own, so a change in it alone
 * needn't redraw the card.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { Price, PriceLevel, Title } from '@/design/app';
import { MyLinesRouteName } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';
import { useIsSolvanta } from '@/screenHelpers/customer/useIsSolvanta';

import { SolvantaPackageTag } from './SolvantaPackageTag';
import { SummaryCard } from './SummaryCard';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.solvantaCockpit.packageBox';

/** What the plan costs, unless that isn't known. */
const MonthlyPrice = observer(function MonthlyPrice() {
  const { currentContract, isLoading, isPriceAwaited } = useStores().myLinesStore;
  const { offerTotalPrice } = currentContract;
  // Comes before the test for undefined, so a price still on its way shows a skeleton instead of
  // nothing. The digits are only a placeholder.
  if (isLoading || isPriceAwaited) return <Title skeleton>00€00</Title>;
  // Compares with undefined rather than testing for a falsy value, so a plan that costs 0 still
  // shows its price.
  if (offerTotalPrice === undefined) return null;
  return <Price amount={offerTotalPrice} level={PriceLevel.FIVE} period={t(`${texts}.period`)} />;
});

/** The line's plan in short, which leads to all about its offer. */
export const SolvantaPackage = observer(function SolvantaPackage() {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { currentContractDiscount, isSolvantaLine } = useIsSolvanta();
  const { currentContract } = lineSelectoreStore;
  if (!currentContract) return null;
  const isPhone = isMobile(currentContract);
  // Only a mobile line uses this label. When it is empty or undefined, the card falls back to the
  // label of the contract's subscription.
  const reconstructed = isPhone ? myLinesStore.calculateReconstructedDataLabel : undefined;
  return (
    <SummaryCard
      title={t(`${texts}.${isPhone ? 'titleMobile' : 'titleFixe'}`)}
      text={reconstructed || currentContract.abonnement?.libelle}
      price={<MonthlyPrice />}
      onClick={() => navigate(MyLinesRouteName.OfferScreen)}
    >
      {isSolvantaLine && !!currentContractDiscount && (
        <SolvantaPackageTag discount={currentContractDiscount} />
      )}
    </SummaryCard>
  );
});
