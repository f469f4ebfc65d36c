import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { stateAppFlow } from '@/core/enums';
import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { stores } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

import { NO_INVOICE_STATUS } from './constants';
import { generateInvoicesLists } from './generateInvoicesLists';
import { INVOICE_ERROR, InvoiceRoutes } from './routeNames';

/** How long the list takes to slide away, in milliseconds: it doesn't change while it is still seen. */
const leavingTime = 500;

/** Filters last while an invoice is looked at, and end with the visit. */
function useResetOnLeave(): void {
  const navigation = useNavigation();
  const { invoicesStore, signOuts } = useStores();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        const isLasting = signOuts.watch();
        setTimeout(() => {
          if (!isLasting()) return;
          stores.filtersStore.reset();
          void invoicesStore.fetch();
        }, leavingTime);
      }),
    [invoicesStore, navigation, signOuts],
  );
}

/** Invoices that could not be loaded are never said not to exist. */
function whyEmpty(hadInvoices: boolean): NO_INVOICE_STATUS {
  if (stores.invoicesStore.hasFailed) return NO_INVOICE_STATUS.NO_INVOICE_ERROR;
  if (stores.filtersStore.actives.length > 0) return NO_INVOICE_STATUS.NO_INVOICE_FILTRED;
  return hadInvoices ? NO_INVOICE_STATUS.NO_INVOICE_ERROR : NO_INVOICE_STATUS.NO_INVOICE_AVAILABLE;
}

/** Asks for another page, and tells whether the last question was that one. */
function useShowMore() {
  const { httpError, showMore } = stores.invoicesStore;
  const [isShowingMore, setShowingMore] = useState(false);
  const [failure, setFailure] = useState<Error | null>(null);
  return {
    isShowingMore,
    hasMoreFailed: !!httpError && httpError === failure,
    async showMore() {
      setShowingMore(true);
      await showMore(stores.filtersStore.actives, true);
      setFailure(stores.invoicesStore.httpError);
      setShowingMore(false);
    },
  };
}

/** What the list shows during one visit. For an observer. */
export function useInvoicesList() {
  const { hadInvoices } = useStores().invoicesStore;
  const { appFlowState } = useAppFlow();
  const { displayInvoices, hasFailed, isPartial, loading, personId } = stores.invoicesStore;
  const [latest, rememberLatest] = useState<InvoiceRow[]>([]);
  const lists = generateInvoicesLists(displayInvoices, latest, rememberLatest);
  const more = useShowMore();

  // The loading after a sign-in never ends for a person of whom something else can't be read: it is only waited
  // for until the invoices were asked for.
  const isLoading = loading || (!personId && appFlowState !== stateAppFlow.USER_WITH_DATA);
  const isEmpty = lists.displaydCurrentInvoices.length === 0;
  const emptyStatus = whyEmpty(hadInvoices);
  const isMissing = isEmpty && emptyStatus === NO_INVOICE_STATUS.NO_INVOICE_ERROR;

  useResetOnLeave();
  useFocusEffect((isFocused) => {
    if (isFocused && isMissing && !isLoading) {
      navigate(InvoiceRoutes.INVOICE_ERROR, { idError: INVOICE_ERROR.NO_INVOICE_ERROR });
    }
  }, []);

  return {
    ...lists,
    ...more,
    emptyStatus,
    isEmpty,
    isLoading,
    /** What is on view is not what was asked for, or not all of it. */
    isWrong: isMissing || isPartial || (hasFailed && !more.hasMoreFailed && !more.isShowingMore),
  };
}
