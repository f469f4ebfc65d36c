import { useEffect } from 'react';

import type { UriKey } from '@/core/config/tables/uri';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import type { ChildModeOffer } from '@/screenHelpers/lineSelector/ChildMode';
import { useLoadInView } from '@/screenHelpers/screen/useLoadInView';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { childText } from './wording.fr';

/** An option of the line or, with `uri`, a page that every child's line has. */
export type ChildOption = Partial<ChildModeOffer> & {
  short_description?: string;
  /** Its description may still come. */
  isAwaited?: boolean;
  uri?: UriKey;
};

/** In the cockpit. */
const shortLength = 3;

const fixedEntries = (): ChildOption[] => [
  { libelleCommercial: childText('masteryOfUsage.options.item1.label'), uri: 'handleConsuOption' },
  { libelleCommercial: childText('masteryOfUsage.options.item2.label'), uri: 'handleExpenses' },
];

/** What helps to control the use of the current line. `isShort` takes the first options, without descriptions. */
export function useOptionsChildMode(isShort = false) {
  const { childMode, currentContract } = useStores().lineSelectoreStore;
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const id = currentContract?.id ?? '';
  const held = childMode.offers.at(id);
  const offers = currentContract ? childMode.offersFor(currentContract) : [];
  const described = childMode.descriptionsOf(offers);

  useLoadInView([held], id, () => id && childMode.loadOffers(client, id));
  const describe = () => childMode.loadDescriptions(client, offers);
  const codes = offers.map(({ idOffre }) => idOffre).join();
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the codes say what is to be described
  useEffect(() => void (!isShort && describe()), [codes, isShort]);

  function handleGoToWebview({ idOffre, libelleCommercial, uri: uriKey = 'go2option' }: ChildOption): void {
    const uriParams = { id, contractId: id, n_offre: idOffre };
    void openPage({ params: { uriKey, uriParams, title: libelleCommercial ?? '' } });
  }

  const items: ChildOption[] = offers.map((offer) => ({
    ...offer,
    short_description:
      described.value?.find(({ gencode }) => gencode === offer.idOffre)?.short_description ?? '',
    isAwaited: !described.value && !described.hasFailed,
  }));
  return {
    additionnalOfferItems: [...(isShort ? items.slice(0, shortLength) : items), ...fixedEntries()],
    hasFailed: held.hasFailed || (!isShort && described.hasFailed),
    retry: () => Promise.all([childMode.loadOffers(client, id), !isShort && describe()]),
    handleGoToWebview,
  };
}
