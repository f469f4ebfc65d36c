import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import type { LastInvoice } from '@/core/types/invoice';
import { formatDateToDayMonth } from '@/core/utils/dateTexts';
import { Price, PriceLevel } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { SummaryCard } from './SummaryCard';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.solvantaCockpit.lastInvoice';

interface LastInvoiceWidgetProps {
  invoice: LastInvoice | undefined;
  isCancelledCustomer?: boolean;
}

/** An invoice in short, which leads to all of them. */
export function LastInvoiceWidget({ invoice, isCancelledCustomer }: LastInvoiceWidgetProps) {
  if (!invoice) return null;
  const title = isCancelledCustomer
    ? 'modules.myLinesNew.cancelledLineScreen.lastInvoiceTitle'
    : `${texts}.title`;
  return (
    <SummaryCard
      title={t(title)}
      text={t(`${texts}.date`, { date: formatDateToDayMonth(invoice.date) })}
      price={<Price amount={invoice.amount ?? undefined} level={PriceLevel.FIVE} />}
      onClick={() => navigate(BottomTapScreens.INVOICES_NAVIGATOR)}
    />
  );
}

/** Whether the current line's last invoice may be one that failed. A line that isn't in service yet has none. */
function useHasLostInvoice(hasInvoice: boolean): boolean {
  const { invoicesStore, lineSelectoreStore } = useStores();
  if (!lineSelectoreStore.currentContract?.numeroTel) return false;
  return invoicesStore.hasLostInvoices || (invoicesStore.hasError && !hasInvoice);
}

/** The last invoice of the current line, for whoever may know what the line costs. */
export const LastInvoiceOfLine = observer(function LastInvoiceOfLine() {
  const { isRestricted } = useProfileRights();
  const { displayedInvoice } = useInvoices();
  const hasLostInvoice = useHasLostInvoice(!!displayedInvoice);
  const reload = useSessionReload();
  if (isRestricted) return null;
  return (
    <>
      {hasLostInvoice && <ErrorNotification title={t(`${texts}.error`)} onRetry={reload} />}
      <LastInvoiceWidget invoice={displayedInvoice} />
    </>
  );
});
