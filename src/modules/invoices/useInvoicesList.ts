import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { stores } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { NO_INVOICE_STATUS } from './constants';
import { generateInvoicesLists } from './generateInvoicesLists';
import { refreshInvoices } from './loadInvoices';
import { INVOICE_ERROR, InvoiceRoutes } from './routeNames';

/** How long the list takes to slide away, in milliseconds: it doesn't change while it is still seen. */
const leavingTime = 500;

/** Filters last while an invoice is looked at, and end with the visit. What they hid is then there again for the others. */
function useResetOnLeave(): void {
  const navigation = useNavigation();
  const root = useStores();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        const isLasting = root.signOuts.watch();
        setTimeout(() => {
          if (!isLasting()) return;
          const isNarrowed = stores.filtersStore.actives.length > 0;
          stores.filtersStore.reset();
          if (isNarrowed) void refreshInvoices(root);
        }, leavingTime);
      }),
    [navigation, root],
  );
}

/** Invoices that could not be loaded are never said not to exist. */
function whyEmpty(hadInvoices: boolean, isRestricted: boolean): NO_INVOICE_STATUS {
  if (stores.invoicesStore.hasFailed) return NO_INVOICE_STATUS.NO_INVOICE_ERROR;
  if (stores.filtersStore.actives.length > 0) return NO_INVOICE_STATUS.NO_INVOICE_FILTRED;
  if (isRestricted) return NO_INVOICE_STATUS.NO_INVOICE_RIGHT;
  return hadInvoices ? NO_INVOICE_STATUS.NO_INVOICE_ERROR : NO_INVOICE_STATUS.NO_INVOICE_AVAILABLE;
}

/** Asks for another page, and tells whether the last request was for that one. */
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

/** Whatever is owed may be paid elsewhere. It is read before the first drawing, so that it shows as loading after a failure. */
export function useLoadOnVisit(): void {
  const root = useStores();
  useLayoutEffect(() => {
    if (!stores.invoicesStore.loading) void refreshInvoices(root);
  }, [root]);
}

/** What the list shows during one visit. For an observer. */
export function useInvoicesList() {
  const { hadInvoices } = useStores().invoicesStore;
  const { isRestricted } = useProfileRights();
  const navigation = useNavigation();
  const { displayInvoices, hasFailed, isAwaited, isPartial, loading } = stores.invoicesStore;
  const [latest, rememberLatest] = useState<InvoiceRow[]>([]);
  const lists = generateInvoicesLists(displayInvoices, latest, rememberLatest);
  const more = useShowMore();

  const isEmpty = lists.displaydCurrentInvoices.length === 0;
  const isLoading = isAwaited || (isEmpty && isPartial && loading);
  const emptyStatus = whyEmpty(hadInvoices, isRestricted);
  const isMissing = isEmpty && emptyStatus === NO_INVOICE_STATUS.NO_INVOICE_ERROR;

  useLoadOnVisit();
  useResetOnLeave();

  // Once for each visit, or the error screen would come back at every attempt to leave it.
  const hasBegun = useRef(false);
  useEffect(() => {
    // The visit itself may have asked again since this was rendered, or have been answered since.
    if (loading || stores.invoicesStore.loading || hasBegun.current) return;
    hasBegun.current = true;
    if (isMissing && navigation.isFocused()) {
      navigate(InvoiceRoutes.INVOICE_ERROR, { idError: INVOICE_ERROR.NO_INVOICE_ERROR });
    }
  }, [isMissing, loading, navigation]);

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
