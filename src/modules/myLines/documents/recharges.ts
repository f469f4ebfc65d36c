import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { BoostData, Recharge } from '../types';

const boostFields = 'alerte boostEnCours dateRemiseAZero dureeBoostInclus nombreInclus nombreRestant';

/** The country and the network of the operator's own mobile lines. */
export const MCCMNC = '208';

/** What can be bought for a mobile line to have more data, boosts included. */
export const RECHARGES_DATA_ACHETABLES = graphDocument<
  Answered<{
    consulterRechargesDataAchetables: Answered<{ rechargesAchetables: Recharge[]; boostData: BoostData }>;
  }>,
  Record<'idContrat' | 'MCCMNC' | 'xBench', string>
>(`
  query ConsulterRechargesDataAchetables($idContrat: String!, $MCCMNC: String!, $xBench: String!) {
    consulterRechargesDataAchetables(idContrat: $idContrat, MCCMNC: $MCCMNC, rechercheBoost: "true")
      @headers(input: [{ key: "x-version", value: "4" }, { key: "x-banc", value: $xBench }]) {
      rechargesAchetables {
        id
        creditsUnite {
          dureeUtilisation dureeValidite libelle typeExpiration typeModeDecompte uniteDureeUtilisation
          uniteDureeValidite uniteVolume volume
        }
        boostData { ${boostFields} }
      }
      boostData { ${boostFields} }
    }
  }
`);
