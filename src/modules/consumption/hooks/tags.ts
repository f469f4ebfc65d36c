import { useState } from 'react';

import { AdjustEventValue } from '@/core/config/tables/adjust';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import type { ActionClic } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { isKubo } from '@/core/utils/lineTypes';
import { getTypeForTag, objectToString } from '@/core/utils/tags';
import { useAdjustEvent } from '@/screenHelpers/tags/useAdjustEvent';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

/** The page, as its presses and the pages that it opens name it. */
export const consumptionPage = { page: 'Synthese_conso', parcours: 'Ma_conso', univers: 'Ma_conso' };

function factsOf({ consumptionStore: { contract }, eligibiliteDeblocageStore: { dravelle } }: Stores) {
  return {
    lineType: getTypeForTag(contract.data),
    alert: dravelle && { alerteDravelle: dravelle.pageVariantParam },
    isBlocked: !!contract.dps2,
    variablesSpecifiques: `blocDepassementForfait=${(contract.hfSection.hFPrice ?? 0) > 0}`,
  };
}

function pageTagOf(stores: Stores): TagFields {
  const { alert, isBlocked, lineType, variablesSpecifiques } = factsOf(stores);
  return {
    page: 'Synthese_conso',
    pageCategorie: 'Information',
    parcours: 'Consommation_hub',
    univers: 'Offre',
    ligneMarche: lineType,
    pageVariante: objectToString({
      typeSyntheseConso: lineType,
      ...alert,
      ...(isBlocked && { alerteBlocage: 'blocageDSP2_connexion_reduite' }),
    }),
    variablesSpecifiques,
  };
}

/** For the observing screen: tells statistics that a line's figures are on view, and again when they change. */
export function useConsuPageTags(): void {
  const stores = useStores();
  const { sendTags } = useTags();
  const { currentContract } = stores.consumptionStore;
  // The tag names the line's alert. A plain box has none, and asks for none.
  const isAlertAwaited = !isKubo(currentContract) && stores.eligibiliteDeblocageStore.isAlertAwaited;
  useAdjustEvent(AdjustEventValue.consumption);
  useFocusEffect(
    (isFocused) => {
      const hasFigures = currentContract?.suiviConsoFixe ?? currentContract?.suiviConsoMobile;
      if (isFocused && hasFigures && !isAlertAwaited) void sendTags(TagCoType.PAGE, pageTagOf(stores));
    },
    [currentContract, isAlertAwaited],
  );
}

/** The page as presses on a refill name it, as it was when the component first showed. */
export function useDataRefillTag(): TagFields {
  const stores = useStores();
  const [page] = useState(() => {
    const { alert, isBlocked, lineType, variablesSpecifiques } = factsOf(stores);
    const variant = {
      ...(isBlocked && { alerteBlocage: 'blocageDSP2' }),
      ...alert,
      typeSyntheseConso: lineType,
    };
    return { ...consumptionPage, variablesSpecifiques, pageVariante: objectToString(variant) };
  });
  return page;
}

/** Reports a press on the consumption screen. */
export function useConsumptionClick() {
  const { sendTags } = useTags();
  return (
    actionclic: ActionClic,
    nomclic: string,
    page: TagFields = consumptionPage,
    categorieclic = 'Ma_conso',
  ) => void sendTags(TagCoType.CLIC, { actionclic, categorieclic, nomclic }, page);
}
