import { acknowledge, ask, Incomplete } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Line } from '@/core/types/person';

import { CREER_COMMANDE } from '../documents/creerCommande';
import { REFRESH_LINE_USER } from '../documents/lines';

/** What is asked about the lines, for one `import()` by which all of it arrives with the first request. */
export { loadMyLines } from '../loadMyLines';
export { detailRequests } from './details';
export { askAdvantages } from './advantages';

/** Who uses the line of an access point. */
export async function askLineUser(client: GraphClient, idPA: string): Promise<Line['utilisateur']> {
  const answer = await ask(
    client,
    { query: REFRESH_LINE_USER, variables: { idPA } },
    (data) => data.consulterLigne?.utilisateur,
  );
  return answer instanceof Incomplete ? answer.value : answer;
}

/** Orders a line's own boost. */
export async function sendOrder(
  client: GraphClient,
  variables: Record<'contractId' | 'gencode' | 'xBench', string>,
): Promise<void> {
  acknowledge(await client.query({ query: CREER_COMMANDE, variables }));
}
