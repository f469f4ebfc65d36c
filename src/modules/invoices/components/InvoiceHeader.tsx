import { OfferEvolutionNotifications } from '@/components/notifications/OfferEvolutionNotifications';
import { Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';
import type { InvoiceRow } from '@/packages/invoices';

import type { NO_INVOICE_STATUS } from '../constants';
import { UnpaidHeader } from '../unpaid/UnpaidHeader';
import type { ListTags } from '../useListTags';
import { t } from '../wording.fr';
import { LatestCards } from './LatestInvoices';

interface InvoiceHeaderProps {
  onClickEvolution?: ListTags['tagNotice'];
  currentMonthInvoicesLength: number;
  hasInvoicesToDisplay: boolean;
  displaydCurrentInvoices: InvoiceRow[];
  noInvoiceStatus: NO_INVOICE_STATUS;
  tag?: ListTags['tagCard'];
  haslatestInvoices: boolean;
}

/** The newest invoices under a title, for a screen that has none of its own. */
export function InvoiceHeader({ hasInvoicesToDisplay, ...props }: InvoiceHeaderProps) {
  if (hasInvoicesToDisplay && !props.haslatestInvoices) return null;
  return (
    <>
      <OfferEvolutionNotifications onClick={props.onClickEvolution} />
      <UnpaidHeader />
      <Title level={TitleLevels.FOUR} testId="invoicesTitleLastBill">
        {t(`modules.invoices.title.${props.currentMonthInvoicesLength === 1 ? 'lastBill' : 'lastBills'}`)}
      </Title>
      <Spacer size={SpacerSize.FOUR} />
      <LatestCards
        invoices={hasInvoicesToDisplay ? props.displaydCurrentInvoices : []}
        emptyStatus={props.noInvoiceStatus}
        tag={props.tag}
      />
    </>
  );
}
