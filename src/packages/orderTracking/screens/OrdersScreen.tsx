import { observer } from 'mobx-react-lite';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { IconName } from '@/design/editions/orderTracking';
import { useOauth, useResolverParams } from '@/packages/kit';

import { OrderDetailScreenSkeleton } from '../components/frames';
import { OrderCard } from '../components/OrderCard';
import { Action, Block, Heading, Message } from '../components/pieces';
import { getUrl } from '../externalUrls';
import type { OrderParams } from '../hooks/useFetchOrderDetails';
import { useFreshVisit } from '../hooks/useFreshVisit';
import { usePageTag } from '../hooks/usePageTag';
import type { Order } from '../models/Order';
import { usePlatform } from '../platform';
import { useStore } from '../stores';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.orders');

type ListRow = string | Order;

const section = (title: string, orders: Order[]): ListRow[] =>
  orders.length > 0 ? [text(title), ...orders] : [];
const keyOf = (row: ListRow) => (typeof row === 'string' ? row : row.id);
/** In screens. A card may send a request, so only those in view and their neighbours are mounted. */
const windowSize = 3;
const renderRow = ({ item }: { item: ListRow }) =>
  typeof item === 'string' ? <Heading>{item}</Heading> : <OrderCard order={item} />;

function NoOrder() {
  const { openUrl } = usePlatform();
  return (
    <Block>
      <Message iconName={IconName.PARCEL} title={text('empty.title')} text={text('empty.text')}>
        <Action onClick={() => openUrl(getUrl('offer-page') ?? '', { title: text('empty.offers') })}>
          {text('empty.offers')}
        </Action>
      </Message>
    </Block>
  );
}

export const OrdersScreen = observer(function OrdersScreen() {
  const store = useStore('ordersStore');
  const { user } = useOauth();
  const named = useResolverParams<OrderParams>()?.personId;
  const personId = (user.isClient ? user.personId : named || user.personId) ?? '';

  useFreshVisit(() => {
    if (!user.isClient) store.setPersonId(personId);
    return store.fetchData(personId);
  }, personId);
  usePageTag('Liste_commandes', !!store.list.value);

  const rows = [...section('pending', store.pendingOrders), ...section('old', store.oldOrders)];
  return (
    <Screen header="none" list={{ data: rows, keyExtractor: keyOf, renderItem: renderRow, windowSize }}>
      {(rows.length === 0 || store.list.hasFailed) && (
        <LoadSwitch
          entry={store.list}
          onRetry={() => store.fetchData(personId)}
          errorTitle={text(rows.length > 0 ? 'stale' : 'error')}
          skeleton={<OrderDetailScreenSkeleton />}
          empty={<NoOrder />}
        />
      )}
    </Screen>
  );
});
