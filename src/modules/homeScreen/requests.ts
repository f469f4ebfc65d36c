/*
 * Describes what the home screen asks of the gateway: the person to greet, and a simulation of
 * discounts. Each document carries the types of its answer and variables. askPerson sends its
 * query and checks the answer, while discountsRequest only prepares a query with its variables for
 * a caller to send.
 */
import { MIGRATION_STATUS } from '@/core/enums';
import { AnswerError } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

/** Whom the home screen greets. */
export type GreetedPerson = Pick<
  Person,
  'prenom' | 'nom' | 'raisonSociale' | 'representantLegal' | 'changementProprietaireFixeEncours'
>;

/**
 * The compiler does not compare the query's text with GreetedPerson, so a field added to one must
 * be added to the other by hand.
 */
export const CONSULTER_PERSONNE = graphDocument<
  Answered<{ consulterPersonne: GreetedPerson }>,
  { userId: string }
>(`
  query ConsulterPersonne($userId: String!) {
    consulterPersonne(id: $userId) {
      prenom nom raisonSociale changementProprietaireFixeEncours
      representantLegal { civilite prenom nom }
    }
  }
`);

/** Rejects unless the whole person came: a field that failed would read as a change of holder that is over. */
export async function askPerson(client: GraphClient, userId: string): Promise<GreetedPerson> {
  const { data, errors } = await client.query({ query: CONSULTER_PERSONNE, variables: { userId } });
  // GraphQL may return data and errors together. A person that comes with even one error is
  // refused, just as a missing person is.
  if (errors?.length || !data?.consulterPersonne) throw new AnswerError(errors);
  return data.consulterPersonne;
}

/** What the customer saves each month, and would save with one more line, in euros. */
export type SolvantaDiscounts = Answered<{
  montantGlobalPourOffresDetenues: number;
  montantGlobalPropose: number;
}>;

type SimulatedImpacts = Answered<{
  recapitulatifPU: Answered<{ impactSimulation: Answered<{ remisesSolvanta: SolvantaDiscounts }> }>;
}>;

const SIMULATE_IMPACTS_PU = graphDocument<
  Answered<{ simulerImpactsPU: SimulatedImpacts }>,
  { idPersonne: string; body: { ligneMarcheCible: MIGRATION_STATUS; parcours: MIGRATION_STATUS } }
>(`
  query SimulateImpactsPU($idPersonne: String!, $body: SimulerImpactsPUIn!) {
    simulerImpactsPU(idPersonne: $idPersonne, body: $body) {
      recapitulatifPU {
        impactSimulation { remisesSolvanta { montantGlobalPourOffresDetenues montantGlobalPropose } }
      }
    }
  }
`);

/**
 * Only the person and the target vary; parcours is ACTIVATE for each request. The names in
 * variables must be those that the query declares.
 */
export const discountsRequest = (idPersonne: string, ligneMarcheCible: MIGRATION_STATUS) => ({
  query: SIMULATE_IMPACTS_PU,
  variables: { idPersonne, body: { ligneMarcheCible, parcours: MIGRATION_STATUS.ACTIVATE } },
});
