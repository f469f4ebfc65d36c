import { observer } from 'mobx-react-lite';

import { TopTabs } from '@/components/screen/TopTabs';
import { useRouteParams } from '@/navigation/useRouteParams';
import type { InvoiceRow } from '@/packages/invoices';
import { GenericErrorScreen } from '@/screens/GenericErrorScreen';

import { backTestID } from '../constants';
import { InvoiceTabs } from '../routeNames';
import { t } from '../wording.fr';
import { MyInvoiceDetail } from './MyInvoiceDetail';
import { MyInvoicePayment } from './MyInvoicePayment';
import { useLoadInvoiceDetail } from './useInvoiceDetail';

const Tabs = observer(function Tabs({ invoice }: { invoice: InvoiceRow }) {
  useLoadInvoiceDetail(invoice.id);
  return (
    <TopTabs
      title={t('modules.invoices.myInvoice.title')}
      backTestID={backTestID}
      background="grey"
      tabs={[
        {
          name: InvoiceTabs.DETAIL,
          title: t('modules.invoices.myInvoice.detail.label'),
          screen: <MyInvoiceDetail tableInvoice={invoice} />,
        },
        {
          name: InvoiceTabs.PAYMENT,
          title: t('modules.invoices.myInvoice.payment.label'),
          screen: <MyInvoicePayment tableInvoice={invoice} />,
        },
      ]}
    />
  );
});

/** One invoice: what it is made of, and what was paid of it. */
export function MyInvoiceTopTabNavigator() {
  const invoice = useRouteParams<'MyInvoice'>()?.invoice;
  if (!invoice?.id) return <GenericErrorScreen />;
  return <Tabs key={invoice.id} invoice={invoice} />;
}
