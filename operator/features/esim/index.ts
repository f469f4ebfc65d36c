import { Hono } from 'hono';

import type { Backend } from '../../backends';
import { contractsOf } from '../../gateway/RootField';
import { customersOf } from '../../people/customers';
import { profileOf, recordOf } from '../../people/lines';
import type { Feature } from '../Feature';

/** The server that a phone downloads its profile from. It hands each out once. */
const profiles: Backend = (operator) =>
  new Hono().post('/download', async (context) => {
    const { matchingId } = await context.req.json<{ matchingId: string }>();
    const contract = customersOf(operator)
      .flatMap(contractsOf)
      .find((candidate) => profileOf(candidate)?.codeActivation === matchingId);
    const record = contract && recordOf(contract);
    if (!record || !['PUBLIE', 'SUPPRIME'].includes(record.etatPlateforme)) return context.body(null, 403);
    record.etatPlateforme = 'ACTIF';
    return context.body(null, 204);
  });

export const esim: Feature = {
  backends: { 'esim.valmorin.example': [profiles] },
  cases: {
    // He bought his on a card, and has deleted it from his last phone.
    thomas: (thomas) =>
      Object.assign(recordOf(contractsOf(thomas)[0]!), {
        support: 'ESIM_VOUCHER_PHYSIQUE',
        etatPlateforme: 'SUPPRIME',
      }),
  },
};
