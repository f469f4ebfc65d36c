import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';

import { ErrorNotification } from '../errors/ErrorNotification';

interface Views {
  /**
   * Sends the request again: on a press, and by itself when the network, the foreground or the screen's focus
   * returns. Return its promise: the notice is busy until it settles.
   */
  onRetry: () => unknown;
  /** Says what is missing, in place of the general title of a failure. */
  errorTitle?: string;
  /** Stands while there is nothing to show yet, in the shape of what comes; two cards by default. */
  skeleton?: ReactNode;
  /** Says "none". Never shown after a failure or during a request. */
  empty?: ReactNode;
  /** Stands below the notice of a failure while nothing is known. Mostly the notice is enough. */
  fallback?: ReactNode;
}

interface EntryProps<Value> extends Views {
  entry: { readonly status: StoreStatus; readonly value: Value | undefined };
  /** By default, a list without items is empty. Null always is. */
  isEmpty?: (value: NonNullable<Value>) => boolean;
  children?: ReactNode | ((value: NonNullable<Value>) => ReactNode);
}

interface FlagProps extends Views {
  entry?: undefined;
  hasFailed: boolean;
  isLoading: boolean;
  /** There is nothing to show, whatever the reason. */
  isEmpty: boolean;
  children?: ReactNode;
}

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

function readEntry<Value>({ entry: { status, value }, isEmpty = isEmptyList, children }: EntryProps<Value>) {
  const isAwaited = value === undefined && status !== StoreStatus.ONLINE;
  const flags = {
    hasFailed: status === StoreStatus.ERROR,
    isLoading: status === StoreStatus.LOADING || isAwaited,
  };
  if (value == null || isEmpty(value)) return { ...flags, isEmpty: true, children: null };
  return { ...flags, isEmpty: false, children: typeof children === 'function' ? children(value) : children };
}

/**
 * Failed, loading, empty or filled, from a store's entry or from three flags. What is known stays on view during a
 * reload, and below the notice of a failure. An entry that was never requested counts as loading: where no request
 * will be sent, don't render the switch.
 *
 *     <LoadSwitch entry={store.shops} onRetry={load} skeleton={<Skeleton />} empty={<NoShop />}>
 *       {(shops) => <Shops shops={shops} />}
 *     </LoadSwitch>
 */
export const LoadSwitch = observer(function LoadSwitch<Value>(props: EntryProps<Value> | FlagProps) {
  const { onRetry, errorTitle, skeleton = <SkeletonBoxes heights={[110, 110]} />, empty, fallback } = props;
  const { hasFailed, isLoading, isEmpty, children } = props.entry ? readEntry(props) : props;
  const placeholder = isLoading ? skeleton : empty;
  const withoutContent = hasFailed ? fallback : placeholder;
  return (
    <>
      {hasFailed && <ErrorNotification title={errorTitle} onRetry={onRetry} />}
      {isEmpty ? withoutContent : children}
    </>
  );
});
