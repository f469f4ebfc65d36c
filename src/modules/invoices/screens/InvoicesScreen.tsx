import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { AdjustEventValue } from '@/core/config/constants';
import { useStores } from '@/core/stores';
import { Button, ButtonVariant, SpacerSize, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { stores } from '@/packages/invoices';
import { useAdjustEvent } from '@/screenHelpers/tags/useAdjustEvent';
import { useTraces } from '@/screenHelpers/tags/useTraces';

import { FilterLink } from '../components/FilterLink';
import { InvoiceList } from '../components/InvoiceList';
import { InvoiceBoxSkeleton, InvoiceSkeleton } from '../components/InvoiceSkeleton';
import { LatestInvoices } from '../components/LatestInvoices';
import { refreshInvoices } from '../loadInvoices';
import { PaymentModal } from '../payment/PaymentModal';
import { useInvoicesList } from '../useInvoicesList';
import { useListTags } from '../useListTags';
import { t } from '../wording.fr';

const Content = observer(function Content() {
  const root = useStores();
  const list = useInvoicesList();
  const tags = useListTags();
  const { limit, total } = stores.invoicesStore;
  if (list.isLoading) return <InvoiceSkeleton />;

  const head =
    list.haslatestInvoices || list.isEmpty ? (
      <LatestInvoices invoices={list.displaydCurrentInvoices} emptyStatus={list.emptyStatus} tags={tags} />
    ) : null;
  const foot = (
    <View style={styles.foot}>
      {list.hasMoreFailed && <ErrorNotification />}
      {total > limit && !list.isShowingMore && (
        <Button variant={ButtonVariant.SECONDARY} onClick={() => void list.showMore()}>
          {t('modules.invoices.title.showMoreBills')}
        </Button>
      )}
      {list.isShowingMore && <InvoiceBoxSkeleton />}
    </View>
  );
  return (
    <>
      {list.isWrong && (
        <View style={styles.error}>
          <ErrorNotification onRetry={() => refreshInvoices(root)} />
        </View>
      )}
      <InvoiceList head={head} invoices={list.otherInvoices} foot={foot} />
    </>
  );
});

/** The customer's invoices, the newest first. They were loaded after the sign-in. */
export const InvoicesScreen = observer(function InvoicesScreen() {
  useAdjustEvent(AdjustEventValue.invoices);
  useTraces('InvoicesScreen');

  return (
    <Screen
      header="page"
      title={t('modules.invoices.title.invoices')}
      action={<FilterLink />}
      scroll={false}
      padded={false}
    >
      <PaymentModal />
      <Content />
    </Screen>
  );
});

const styles = StyleSheet.create({
  error: { paddingHorizontal: pageMargin, paddingVertical: SpacerSize.TWO },
  foot: { gap: SpacerSize.FOUR },
});
