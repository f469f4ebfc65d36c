/*
 * Asks the gateway for the points of sale with their addresses and hours, and drops those whose
 * name marks them as tests. FavoriteShopStore loads this module on demand and keeps the list that
 * askShops gives.
 */
import { getConfigParameter } from '@/core/config/appConfig';
import { ask } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { Shop } from './types';

const slots = 'creneaux { heureDebut heureFin }';

/**
 * The type argument is written by hand: a field added to Shop stays undefined until the query asks
 * for it too.
 */
export const LISTPOINTOFSALE = graphDocument<
  Answered<{ listerPointDeVente: Answered<{ pointsDeVente: Shop[] }> }>
>(`
  mutation ListPointOfSale {
    listerPointDeVente(
      body: {
        avecHoraires: true
        statuts: [{ statut: "OUVERT_COMMERCIALEMENT" }]
        types: [{ type: "CS" }, { type: "CA" }, { type: "CM" }]
      }
    ) {
      pointsDeVente {
        idPdv type codePdv
        etablissement {
          adresse { coordonneesGps { longitude latitude } cp num rue ville }
          coordonneesContact { coordonnee type }
        }
        libelle
        horairesHabituels { jourSemaine ${slots} }
        horairesExceptionnels { dateJour ${slots} }
        joursOuvertureExceptionnelles { dateJour ${slots} }
        joursFermetureExceptionnelles { dateDebut dateFin }
        _linksList { href rel }
      }
    }
  }
`);

function isTestShop({ libelle }: Shop): boolean {
  // Whole words are compared, without regard to case: the keyword "demo" drops "Boutique DEMO" but
  // keeps "Demoiselle". A shop without a name has no words and is kept.
  const words = libelle?.toLowerCase().split(/\s+/) ?? [];
  return !!getConfigParameter('test_shop_keywords')?.some((keyword) => words.includes(keyword.toLowerCase()));
}

/**
 * An answer without a list gives undefined, not an empty list.
 */
export const askShops = (client: GraphClient) =>
  ask(client, { query: LISTPOINTOFSALE, context: { noToken: true } }, (data) =>
    data.listerPointDeVente?.pointsDeVente?.filter((shop) => !isTestShop(shop)),
  );
