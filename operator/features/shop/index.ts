import { GatewayError } from '../../gateway/GatewayError';
import type { Feature } from '../Feature';
import { accessories } from './accessories';
import { bannerFeeds } from './banners';
import { segments } from './segments';
import { shopSite } from './site';

const isAboutAccessories = (args: Record<string, unknown>) => args.categorie === 'accessory';

const bestSellers = ({ limite }: Record<string, unknown>) => ({
  produits: accessories.slice(0, Number(limite ?? accessories.length)),
});

export const shop: Feature = {
  // Accessories cost the same for everybody; a phone's price depends on who asks.
  publicFields: {
    CATALOGUE_consulterCatalogueContextualiseAvecPanier(args) {
      if (!isAboutAccessories(args)) throw new GatewayError('Accès refusé');
      return bestSellers(args);
    },
  },
  sharedFields: {
    CATALOGUE_consulterCatalogueContextualiseAvecPanier: ({ args }, others) =>
      isAboutAccessories(args) ? bestSellers(args) : others(),
  },
  contractFields: {
    lignes: ({ numeroTel }, { customer }) => ({
      items: customer.person.lignes?.items?.filter((line) => line.numeroTel === numeroTel) ?? [],
    }),
  },
  backends: { 'content.valmorin.example': [bannerFeeds, segments], 'www.valmorin.example': [shopSite] },
};
