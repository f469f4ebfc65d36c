import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';

/** Says that the amounts below it are missing: they would read as nothing spent. */
export function PeriodError({ title }: { title: string }) {
  const { fetchListePeriodesConsoFixe } = useStores().listePeriodesConsoFixeStore;
  const client = useProvidedGraphClient();
  return <ErrorNotification title={title} onRetry={() => fetchListePeriodesConsoFixe(client)} />;
}
