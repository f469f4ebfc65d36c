import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { BoxPeriods } from '../types';

/** The latest period of one of a box's counters. */
export const LISTE_PERIODE_FIXE = graphDocument<
  Answered<{ consulterListePeriodeConsoFixe: BoxPeriods }>,
  { idContract: string; typeConsoFixe: string }
>(`
  query ConsumptionListePeriodesConsoFixe($idContract: String!, $typeConsoFixe: String!) {
    consulterListePeriodeConsoFixe(idContrat: $idContract, typeConsoFixe: $typeConsoFixe) {
      periode @SPL(query: "ORDER BY dateDebut DESC LIMIT 1") {
        dateDebut dateFin
        consoFixeDetailleeVOIP {
          montantTotalTTC
          consoVoip {
            numeroLigneVOIP statutLigneVOIP montantTotalTTC
            consoLigneVOIP {
              dateDebut indicateurTarif dureeAppel typeVoipDestinataire typeNumeroDestinataire
              numeroDestinataire montantTTC libelleForfait libelleDestinationAppel libelleZoneGeographique
            }
          }
        }
        consoFixeDetailleeVOD {
          montantTotalTTC
          consoVOD { dateDebut titre montantTTC categorie editeur prixPublic typeAchat }
        }
      }
    }
  }
`);
