import { confirmationOf } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';

import { CREER_COMMANDE } from '../documents/creerCommande';

/** What is asked about the lines, for one `import()` by which all of it arrives with the first request. */
export { loadMyLines } from '../loadMyLines';
export { detailRequests } from './details';
export { askAdvantages } from './advantages';

/** Orders a line's own boost. */
export async function sendOrder(
  client: GraphClient,
  variables: Record<'contractId' | 'gencode' | 'xBench', string>,
): Promise<void> {
  const response = await client.query({ query: CREER_COMMANDE, variables });
  confirmationOf(response, (data) => data.creerCommande_PostCreateOneClick);
}
