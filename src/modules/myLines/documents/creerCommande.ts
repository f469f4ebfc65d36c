import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

/** Orders a recharge for a line in one step, without a basket. */
export const CREER_COMMANDE = graphDocument<
  Answered<{ creerCommande_PostCreateOneClick: Answered<{ xeltoId: string }> }>,
  Record<'contractId' | 'gencode' | 'xBench', string>
>(`
  mutation creerCommande($contractId: String!, $gencode: String!, $xBench: String!) {
    creerCommande_PostCreateOneClick(
      body: {
        parcours: [
          {
            contextProduit: {
              contextService: {
                parcours: { typeParcours: "RECHARGE_DATA", idContrat: $contractId, MCCMNC: ["208"] }
              }
            }
            produits: [{ gencode: $gencode }]
          }
        ]
      }
    ) @headers(input: [{ key: "x-version", value: "4" }, { key: "x-banc", value: $xBench }]) {
      xeltoId
    }
  }
`);
