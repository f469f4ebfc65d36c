import { runInAction } from 'mobx';
import { useCallback, useEffect } from 'react';

import type { UriKey } from '@/core/config/tables/uri';
import { hasLostItems } from '@/core/gateway/failedItems';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useFetchAdditionalOffers } from '@/screenHelpers/customer/useFetchAdditionalOffers';
import type { DescribedOffer } from '@/screenHelpers/lineSelector/childModeOffers';
import { useLinePage } from '@/modules/myLines';

import { childText } from './wording.fr';

/** An option of the line or, with `uri`, a page that every child's line has. */
export type ChildOption = Partial<DescribedOffer> & { uri?: UriKey };

const fixedEntries = (): ChildOption[] => [
  { libelleCommercial: childText('masteryOfUsage.options.item1.label'), uri: 'handleConsuOption' },
  { libelleCommercial: childText('masteryOfUsage.options.item2.label'), uri: 'handleExpenses' },
];

/** What helps to control the use of the current line. `isShort` takes the first options, without descriptions. */
export function useOptionsChildMode(isShort = false) {
  const { kaleon, lineSelectoreStore: lines } = useStores();
  const client = useProvidedGraphClient();
  const fetchOffers = useFetchAdditionalOffers();
  const openPage = useLinePage();
  const { additionalOffers, additionalSubscribableOffers, currentContractId: id = '' } = lines;
  const held = additionalOffers.get(id);
  const haveOffersFailed =
    lines.isAdditionnalOfferFetched && (!held || hasLostItems(held.offresAdditionnelles));

  const workOut = useCallback(
    () => lines.calculateListOfAdditionnalOfferChildMode(lines.currentContractId ?? ''),
    [lines],
  );
  const describe = useCallback(
    () => lines.fetchOptionsDescriptions(client).then(workOut),
    [client, lines, workOut],
  );

  useEffect(() => {
    void lines.loadAdditionalOffers(client, fetchOffers, kaleon);
  }, [client, fetchOffers, kaleon, lines]);

  useEffect(() => {
    workOut();
    if (!isShort) void describe();
  }, [additionalOffers, additionalSubscribableOffers, describe, id, isShort, workOut]);

  function retry(): Promise<void> {
    if (!haveOffersFailed) return describe();
    runInAction(() => (lines.isAdditionnalOfferFetched = false));
    return lines.loadAdditionalOffers(client, fetchOffers, kaleon);
  }

  function handleGoToWebview({ idOffre, libelleCommercial, uri: uriKey = 'go2option' }: ChildOption): void {
    const uriParams = { id, contractId: id, n_offre: idOffre };
    void openPage({ params: { uriKey, uriParams, title: libelleCommercial ?? '' } });
  }

  return {
    additionnalOfferItems: [
      ...lines.getListOfAdditionnalOfferChildMode(isShort),
      ...fixedEntries(),
    ] as ChildOption[],
    hasFailed: haveOffersFailed || (!isShort && lines.optionDescriptions.hasFailed),
    retry,
    handleGoToWebview,
  };
}
