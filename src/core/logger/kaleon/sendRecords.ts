import { withTimeLimit } from '@/core/utils/withTimeLimit';
import { reachable } from '@/platform/addresses';

/** "refused" when the endpoint won't have these records, "failed" when it may take them later. */
type Outcome = 'taken' | 'refused' | 'failed';

const comesBack = [408, 429];

function outcomeOf(status: number): Outcome {
  if (status >= 200 && status < 300) return 'taken';
  return status >= 400 && status < 500 && !comesBack.includes(status) ? 'refused' : 'failed';
}

/** Sends records, each already written as text, in one request. */
export async function sendRecords(endpoint: string, records: string[], timeout: number): Promise<Outcome> {
  if (!endpoint) return 'failed';
  try {
    const { status } = await withTimeLimit(timeout, (signal) =>
      fetch(reachable(endpoint), {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: `{"records":[${records.join(',')}]}`,
        signal,
      }),
    );
    return outcomeOf(status);
  } catch {
    return 'failed';
  }
}
