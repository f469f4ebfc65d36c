/*
 * Lists by category the options that go with a plan on a given line. Control runs in two stages:
 * the subscribable offers, then their categories and product records side by side. The last step
 * joins these answers in memory, keeping the order of the categories and of the codes within them.
 */
import { AdditionnalOptionStatus } from '@/packages/shared-helpers';

import {
  additionalSubscriptionOffersResolver,
  asFilterList,
  listOfOptionCategoriesResolver,
} from '../documents/options';
import { whole } from '../documents/resolver';
import { OfferOptionStore } from './OfferOptionStore';
import { fetchOptionsDetails, idsOf } from './requests';
import type { Line } from './requests';

export interface OptionCategory {
  id: string;
  label: string;
  content: OfferOptionStore[];
}

const fetchAdditionalSubscriptionOffers = (
  { contractId: idContrat, xBench }: Line,
  idOffrePrincipale: string,
) =>
  whole(
    additionalSubscriptionOffersResolver({
      idContrat,
      idOffrePrincipale,
      typeParcours: AdditionnalOptionStatus.MIGRATION_OP,
      xBench,
    }),
    (data) => data.offresAdditionnellesSouscriptibles?.offresAdditionnelles ?? [],
  );

const fetchOptionsCategories = (offerIds: string[], { xBench }: Line) =>
  whole(
    listOfOptionCategoriesResolver({ idsOffer: asFilterList(offerIds), xBench }),
    (data) => data.catalogue_CategoriesController_getCategoriesByCode?.categories ?? [],
  );

/** The options that the line can take with a plan. Categories without any are left out. */
export async function fetchOptionListByCategory(
  line: Line,
  idOffrePrincipale: string,
): Promise<OptionCategory[]> {
  const subscribable = await fetchAdditionalSubscriptionOffers(line, idOffrePrincipale);
  const additionalSubscriptionOffersIds = idsOf(subscribable);
  // Without a subscribable option there is nothing to sort into categories, so the two further
  // requests are spared.
  if (additionalSubscriptionOffersIds.length === 0) return [];

  const [optionsCategories, products] = await Promise.all([
    fetchOptionsCategories(additionalSubscriptionOffersIds, line),
    fetchOptionsDetails(additionalSubscriptionOffersIds, line),
  ]);

  function optionOf(gencode: string): OfferOptionStore[] {
    const product = products.find((candidate) => candidate.gencode === gencode);
    // A category may list codes that this line can't subscribe to, hence the check against the
    // first answer as well as the catalogue.
    const isSubscribable = additionalSubscriptionOffersIds.includes(gencode);
    if (!isSubscribable || !product || product.keywords?.includes('MIGRATION_KO')) return [];
    const discounted = subscribable.find(({ idOffre, remises }) => idOffre === gencode && remises);
    return [new OfferOptionStore(line, { ...product, ...discounted })];
  }

  // The filter has to follow the mapping: a category with three codes whose options are all barred
  // gets an empty content only there, and is then removed.
  return optionsCategories
    .map(({ id, name, products: gencodes }) => ({
      id: id ?? '',
      label: name ?? '',
      content: gencodes?.flatMap(optionOf) ?? [],
    }))
    .filter(({ content }) => content.length > 0);
}
