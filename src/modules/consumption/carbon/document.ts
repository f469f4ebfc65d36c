import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { CarbonValue } from '../types';

/** What an amount of CO2 comes to in everyday terms, and what other customers emit. */
export type CarbonComparison = Answered<{
  convertisseursCarbone: CarbonValue[];
  donneesReference: CarbonValue[];
}>;

export const IMPACT_CARBONE = graphDocument<
  Answered<{ consulterImpactCarbone: CarbonComparison }>,
  { equivalentGrammeCO2?: string }
>(`
  query ImpactCarbone($equivalentGrammeCO2: String) {
    consulterImpactCarbone(equivalentGrammeCO2: $equivalentGrammeCO2) {
      convertisseursCarbone { cle unite valeur type }
      donneesReference { cle unite valeur }
    }
  }
`);
