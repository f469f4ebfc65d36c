import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';

import { reloadLines } from '../reloadLines';

/** Stands where something about a line is missing, and asks for it again. */
export function LinesError({ title }: { title?: string }) {
  const stores = useStores();
  const client = useProvidedGraphClient();
  return <ErrorNotification title={title} onRetry={() => reloadLines(stores, client)} />;
}
