import { useEffect } from 'react';

import type { UriKey } from '@/core/config/tables/uri';
import { hasFailedField, withFailuresOf } from '@/core/gateway/failedItems';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import type { ChildModeOffer } from '@/screenHelpers/lineSelector/ChildMode';
import { useLoadInView } from '@/screenHelpers/screen/useLoadInView';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { childText } from './wording.fr';

/** An option of the line or, with `uri`, a page that every child's line has. */
export type ChildOption = Partial<ChildModeOffer> & {
  /** Its description may still come. */
  isAwaited?: boolean;
  uri?: UriKey;
};

const fixedEntries = (): ChildOption[] => [
  { libelleCommercial: childText('masteryOfUsage.options.item1.label'), uri: 'handleConsuOption' },
  { libelleCommercial: childText('masteryOfUsage.options.item2.label'), uri: 'handleExpenses' },
];

/** What helps to control the use of the current line. `isShort` takes the first options, without descriptions. */
export function useOptionsChildMode(isShort = false) {
  const { lineSelectoreStore } = useStores();
  const { fetchOptionsDescriptions, loadAdditionalOffers, optionsDescriptions } = lineSelectoreStore;
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const reloadSession = useSessionReload();
  const id = lineSelectoreStore.currentContract?.id ?? '';
  const held = lineSelectoreStore.additionalOffers.at(id);
  const offers = lineSelectoreStore.getListOfAdditionnalOfferChildMode(isShort);

  useLoadInView([held], id, () => id && loadAdditionalOffers(client, id));
  const describe = () => fetchOptionsDescriptions(client);
  const codes = offers.map(({ idOffre }) => idOffre).join();
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the codes say what is to be described
  useEffect(() => void (!isShort && describe()), [codes, isShort]);

  function handleGoToWebview({ idOffre, libelleCommercial, uri: uriKey = 'go2option' }: ChildOption): void {
    const uriParams = { id, contractId: id, n_offre: idOffre };
    void openPage({ params: { uriKey, uriParams, title: libelleCommercial ?? '' } });
  }

  const isAwaited = !optionsDescriptions.value && !optionsDescriptions.hasFailed;
  const items: ChildOption[] = offers.map((offer) => withFailuresOf(offer, { ...offer, isAwaited }));
  // Those of the options that the line lacks came with the line.
  const hasLostPrices = offers.some((offer) => hasFailedField(offer, 'montantPayeTTC'));
  return {
    additionnalOfferItems: [...items, ...fixedEntries()],
    hasFailed: held.hasFailed || (!isShort && (optionsDescriptions.hasFailed || hasLostPrices)),
    retry: () =>
      Promise.all([
        loadAdditionalOffers(client, id),
        !isShort && describe(),
        hasLostPrices && reloadSession(),
      ]),
    handleGoToWebview,
  };
}
