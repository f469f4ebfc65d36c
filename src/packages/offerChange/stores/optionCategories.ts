/*
 * Builds the categories of options that a line can take with a given plan. The subscribable
 * options are read first, because their ids drive the requests for categories and catalogue
 * records. The codes in each category are then turned into OfferOptionStore objects, so an option
 * has to appear in all three answers to be shown.
 */
import { AdditionnalOptionStatus } from '@/packages/shared-helpers';

import {
  additionalSubscriptionOffersResolver,
  asFilterList,
  listOfOptionCategoriesResolver,
} from '../documents/options';
import { whole } from '../documents/resolver';
import { OfferOptionStore } from './OfferOptionStore';
import { fetchProducts, idsOf } from './requests';
import type { Line } from './requests';

export interface OptionCategory {
  id: string;
  label: string;
  content: OfferOptionStore[];
}

/** The options that the line can take with a plan. Categories without any are left out. */
export async function fetchOptionCategories(
  line: Line,
  idOffrePrincipale: string,
): Promise<OptionCategory[]> {
  const { contractId: idContrat, xBench } = line;
  const typeParcours = AdditionnalOptionStatus.MIGRATION_OP;
  const subscribable = await whole(
    additionalSubscriptionOffersResolver({ idContrat, idOffrePrincipale, typeParcours, xBench }),
    (data) => data.offresAdditionnellesSouscriptibles?.offresAdditionnelles ?? [],
  );
  const ids = idsOf(subscribable);
  if (ids.length === 0) return [];

  const [categories, products] = await Promise.all([
    whole(
      listOfOptionCategoriesResolver({ idsOffer: asFilterList(ids), xBench }),
      (data) => data.catalogue_CategoriesController_getCategoriesByCode?.categories ?? [],
    ),
    fetchProducts(ids, 'isForOptions', xBench),
  ]);

  function optionOf(gencode: string): OfferOptionStore[] {
    const product = products.find((candidate) => candidate.gencode === gencode);
    // An empty array makes flatMap skip the code, so barred or unknown options leave no hole in
    // the content.
    if (!ids.includes(gencode) || !product || product.keywords?.includes('MIGRATION_KO')) return [];
    // Only an entry with discounts is merged. Its fields override the product's of the same name,
    // and without such an entry the spread adds nothing.
    const discounted = subscribable.find(({ idOffre, remises }) => idOffre === gencode && remises);
    return [new OfferOptionStore(line, { ...product, ...discounted })];
  }

  return categories
    .map(({ id, name, products: gencodes }) => ({
      id: id ?? '',
      label: name ?? '',
      content: gencodes?.flatMap(optionOf) ?? [],
    }))
    .filter(({ content }) => content.length > 0);
}
