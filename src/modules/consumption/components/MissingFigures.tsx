import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Skeleton } from '@/design/components/Skeleton';

import { useLazyInit } from '../hooks/useLazyInit';

/** Stands for figures that are not there: a placeholder during their first load, then the notice with its retry. */
export const MissingFigures = observer(function MissingFigures({ title }: { title?: string }) {
  const { authStore, consumptionStore, kaleon } = useStores();
  const load = useLazyInit({ idPerson: authStore.idPerson });
  if (consumptionStore.isAwaited) return <Skeleton style={styles.placeholder} />;
  return (
    <ErrorNotification
      title={title}
      onRetry={() => load().catch((error: unknown) => kaleon.traceError(error, 'MissingFigures'))}
    />
  );
});

const styles = StyleSheet.create({ placeholder: { height: 90, borderRadius: 6 } });
