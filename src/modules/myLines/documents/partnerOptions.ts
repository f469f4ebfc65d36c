import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';
import type { AdditionalOffer, PartnerOffer } from '@/core/types/contract';

/** The partners' services of a line that are paid for with the operator's invoice. */
export const PARTENAIRE_PAIEMENT_FACTURES_OPERATEUR = graphDocument<
  Answered<{ partenairesPaiementFactureOperateur: Answered<{ offresPartenairesDetenues: PartnerOffer[] }> }>,
  { idContrat: string }
>(`
  query PartenairePaiementFacturesOperateur($idContrat: String!) {
    partenairesPaiementFactureOperateur(idContrat: $idContrat) { offresPartenairesDetenues { idOffre } }
  }
`);

/** The options that are recommended for a plain box. */
export const CONSULTER_OPTIONS_FIXES = graphDocument<
  Answered<{ consulterOptionsFixes: Pick<AdditionalOffer, 'idOffre' | 'libelleCommercial' | 'typeOffre'>[] }>,
  { noreference: string }
>(`
  query ConsulterOptionsFixes($noreference: String!) {
    consulterOptionsFixes(noreference: $noreference) { idOffre libelleCommercial typeOffre }
  }
`);
