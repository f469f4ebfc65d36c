import { createApp } from '../../operator/app';
import type { Operator } from '../../operator/operator';

/** Lets a local operator answer whatever is fetched, without any network. */
export function answerFetch(operator: Operator): void {
  const app = createApp(operator);
  globalThis.fetch = async (url, init) => app.request(url, init);
}
