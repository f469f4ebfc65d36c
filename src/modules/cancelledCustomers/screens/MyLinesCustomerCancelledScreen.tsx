import { observer } from 'mobx-react-lite';
import { use } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useInView } from '@/components/inView/InViewProvider';
import { AboveTabsContext } from '@/components/layout/useBottomInset';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { SpacerSize } from '@/design/app';
import { InteractionStudio, keyBanner } from '@/modules/banners';
import { LastInvoiceWidget } from '@/modules/myLinesNew';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';
import { useIsOnlyOneLine } from '@/screenHelpers/customer/useIsOnlyOneLine';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { DisplayLineCancelledCustomer } from '../components/DisplayLineCancelledCustomer';
import { Services } from '../components/Services';
import { t } from '../wording.fr';

const texts = 'modules.myLinesNew.cancelledLineScreen';

/** The screen is the root of a tab, and a route above the tabs too. */
function useHeader() {
  const hideTitle = useRouteParams<'MyLinesCustomerCancelledScreen'>()?.hideTitle;
  const isTabRoot = use(AboveTabsContext);
  const { isOnlyOneLine } = useIsOnlyOneLine();
  const titleOfOne = t(`${texts}.titleSingular`);
  if (hideTitle) {
    return { header: 'bar', title: isOnlyOneLine ? titleOfOne : t('modules.myLines.title') } as const;
  }
  const title = isOnlyOneLine ? titleOfOne : t(`${texts}.title`);
  return { header: isTabRoot ? 'tab' : 'page', title } as const;
}

/** What failed to load, if anything did. */
function useFailure(hasInvoice: boolean): string | undefined {
  const { invoicesStore, lineSelectoreStore } = useStores();
  if (lineSelectoreStore.hasFailed) return t('common.solvantaHomeScreen.myLines.resignedLineCard.error');
  const hasLostInvoice = invoicesStore.hasLostInvoices || (invoicesStore.hasError && !hasInvoice);
  return hasLostInvoice ? t(`${texts}.invoiceError`) : undefined;
}

/** One line of somebody whose contracts have all ended: its last invoice, and the services that remain. */
export const MyLinesCustomerCancelledScreen = observer(function MyLinesCustomerCancelledScreen() {
  const { isCancelledCustomerLineBanner } = useFlag('ENABLE_CANCELLED_CUSTOMER_LINE_BANNER');
  const { displayedInvoice } = useInvoices();
  const { checkAllInView } = useInView();
  const header = useHeader();
  const failure = useFailure(!!displayedInvoice);
  const reload = useSessionReload();

  return (
    <Screen
      {...header}
      backTestID="linesCustomerCancelled"
      scroll={{ onLayout: checkAllInView, onScroll: checkAllInView }}
    >
      <DisplayLineCancelledCustomer />
      {!!failure && <ErrorNotification title={failure} onRetry={reload} />}
      <LastInvoiceWidget invoice={displayedInvoice} isCancelledCustomer />
      <Services />
      {isCancelledCustomerLineBanner && (
        <InteractionStudio
          interactionEndPoint="cancelled_customer_line_banner_interaction_path"
          analyticsName="App_lines_cancelled_banner"
          traceErrorScreenName="MyLinesCustomerCancelledScreen"
          bannerKey={keyBanner.MY_LINES_CANCELLED_BANNER}
          cacheKey={keyBanner.MY_LINES_CANCELLED_BANNER}
          flag={isCancelledCustomerLineBanner}
          spacerSize={SpacerSize.FIVE}
          disabledPadding
        />
      )}
    </Screen>
  );
});
