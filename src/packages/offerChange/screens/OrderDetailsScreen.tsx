/*
 * Follows an order for the current personId, with orderDetailsStore as the only state shared
 * between the screen and its body. The screen does the loading, while the body reads the store's
 * flags to pick the full order, a skeleton or a fallback. A failure is shown above whatever the
 * body displays, and its retry repeats the fetch without a reset.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import type { ReactNode } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { onRenewal } from '@/core/session/recoveries';
import { Alert } from '@/design/editions/offerChange';
import { useWindowDimensions } from '@/packages/kit';

import { Panel, TextSkeleton } from '../components/layout';
import { Documents, DocumentsNotXelto } from '../components/order/Documents';
import { OrderDetails } from '../components/order/OrderDetails';
import { OrderHeader, OrderNotXeltoHeader } from '../components/order/OrderHeader';
import { useJourney } from '../hooks/useJourney';
import { useScreenTag, useScreenTrace } from '../hooks/useScreenTag';
import { useStore } from '../stores';
import { t } from '../wording.fr';

const none = 'screens.OrderDetailsScreen.main.none';

const ConditionalBox = ({ condition, children }: { condition: boolean; children: ReactNode }) =>
  condition ? <Panel>{children}</Panel> : children;

/** Whole as soon as its products are known. Otherwise it is called registered, with somebody to ask. */
const OrderBody = observer(function OrderBody() {
  const { hasProducts, isLoading, hasNoChange } = useStore('orderDetailsStore');
  // Tested before isLoading, so that a repeated fetch doesn't put the skeleton in place of an
  // order whose products are still known.
  if (hasProducts) {
    return (
      <>
        <OrderHeader />
        <OrderDetails />
        <Documents />
      </>
    );
  }
  // The lengths are also the React keys, so they must differ from each other.
  if (isLoading) return [40, 24, 60, 50].map((length) => <TextSkeleton key={length} length={length} />);
  return (
    <>
      {hasNoChange ? (
        <Alert display alert="INFO" title={t(`${none}.title`)} description={t(`${none}.description`)} />
      ) : (
        <OrderNotXeltoHeader />
      )}
      <DocumentsNotXelto />
    </>
  );
});

export const OrderDetailsScreen = observer(function OrderDetailsScreen() {
  const store = useStore('orderDetailsStore');
  const { personId } = useJourney();
  const { is } = useWindowDimensions();
  useScreenTrace('OrderDetailsScreen');
  useScreenTag({ page: 'Suivi_migration', pageCategorie: 'Information', about: 'nothing' });
  // A layout effect runs before the paint, and the reset comes before the fetch, which therefore
  // starts from a cleared store. What onRenewal returns is the effect's cleanup, run when personId
  // changes or the screen goes away.
  useLayoutEffect(() => {
    const load = () => void store.fetchData(personId);
    store.reset();
    load();
    // Whoever comes back after days wants to know how far it is.
    return onRenewal(load);
  }, [store, personId]);

  return (
    <Screen header="none" background="white">
      {store.hasFailed && (
        <ErrorNotification
          title={t('screens.OrderDetailsScreen.main.error')}
          onRetry={() => store.fetchData(personId)}
        />
      )}
      <ConditionalBox condition={!is.mobile}>
        <OrderBody />
      </ConditionalBox>
    </Screen>
  );
});
