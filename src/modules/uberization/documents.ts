import { graphDocument } from '@/core/gateway/graphDocument';
import type { Maybe } from '@/core/types/Answered';

import type { VisitContract } from './types';

type Degrees = Maybe<number | string>;

export const RECUPERER_LOCALISATION_TECHNICIEN = graphDocument<
  {
    recupererLocalisationTechnicien: Maybe<{
      coordonneesGeographiques: Maybe<{ latitude: Degrees; longitude: Degrees }>;
    }>;
  },
  { idRdv: string }
>(`
  query RecupererLocalisationTechnicien($idRdv: String!) {
    recupererLocalisationTechnicien(idRdv: $idRdv) { coordonneesGeographiques { latitude longitude } }
  }
`);

export const UBERIZATION = graphDocument<
  { consulterPersonne: Maybe<{ contratsSignes: Maybe<{ items: Maybe<VisitContract[]> }> }> },
  { id: string }
>(`
  query Uberization($id: String!) {
    consulterPersonne(id: $id) {
      contratsSignes {
        items @SPL(query: "(statut != 'RESILIE') OR ((abonnement.offreDataMobile != null) AND (abonnement.offreDataMobile = true) AND (contratsAppaireDataPartagee !=  null))") {
          id idPfs
        }
      }
    }
  }
`);
