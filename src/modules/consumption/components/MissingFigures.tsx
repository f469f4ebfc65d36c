import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Alert, StatusState } from '@/design/app';
import { Skeleton } from '@/design/components/Skeleton';

import { useLazyInit } from '../hooks/useLazyInit';
import { t } from './wording.fr';

/** Says that the figures could not be had, and asks for them again. */
export function FiguresError({ title }: { title?: string }) {
  const { authStore, kaleon } = useStores();
  const load = useLazyInit({ idPerson: authStore.idPerson });
  return (
    <ErrorNotification
      title={title}
      onRetry={() => load().catch((error: unknown) => kaleon.traceError(error, 'FiguresError'))}
    />
  );
}

/** Stands above figures of which some are missing. */
export const IncompleteFigures = () => <FiguresError title={t('modules.consumption.incomplete')} />;

/**
 * Stands for figures that are not there: a placeholder during their first load, then the notice with its retry. A line
 * gets its number when it is put into service, and has no figures before.
 */
export const MissingFigures = observer(function MissingFigures() {
  const { consumptionStore, lineSelectoreStore } = useStores();
  const { currentContract: line } = lineSelectoreStore;
  if (line && !line.numeroTel)
    return (
      <Alert
        status={StatusState.INFO}
        title={t('modules.consumption.notInService.title')}
        description={t('modules.consumption.notInService.description')}
      />
    );
  return consumptionStore.isAwaited ? <Skeleton style={styles.placeholder} /> : <FiguresError />;
});

const styles = StyleSheet.create({ placeholder: { height: 90, borderRadius: 6 } });
