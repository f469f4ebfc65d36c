/*
 * Builds and sends the page tag of a screen, and traces its opening in the log. A screen names its
 * page and how much to tell; the hook adds the fixed variables, the contract id and, in the web
 * area, the basket read from both stores.
 */
import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useIsWebArea, useKaleon, useTags } from '@/packages/kit';

import { useStores } from '../stores';

interface ScreenTag {
  page: string;
  pageCategorie?: 'Commande' | 'Information';
  /** What it says beyond the page. The web customer area alone sends the basket. */
  about?: 'nothing' | 'contract' | 'basket';
  [variable: string]: unknown;
}

function basketOf({ offerStore, cartStore }: ReturnType<typeof useStores>) {
  const offer = offerStore.selectedOffer;
  const plan = {
    name: offer?.name,
    gencode: offer?.id,
    price: offer?.newPrice,
    ligneProduit_niv1: 'Forfaits_mobile',
    gamme: offerStore.currentSalesFamilyName.replaceAll(' ', '_'),
    sku: offer?.stockKeepingUnit,
    ancienProduit: { id: offerStore.currentOfferId, name: offerStore.currentOfferName },
  };
  const options = cartStore.options.map(({ label, id, finalPrice }) => ({
    name: label,
    gencode: id,
    price: finalPrice,
    ligneProduit_niv1: 'Options',
  }));
  // The first id that is not null counts: the order, then the cart, then the temporary cart.
  return {
    idPanier: cartStore.orderId ?? cartStore.cartId ?? cartStore.tmpCartId,
    total: { recurring: cartStore.getTotalCartPrice(offer?.newPrice ?? 0) },
    produits: [plan, ...options],
  };
}

/** Sends a page tag of the journey. */
export function useScreenTag({ about = 'contract', ...variables }: ScreenTag): void {
  const stores = useStores();
  const isWebArea = useIsWebArea();
  // The variables of the caller are spread last, so a page can replace a default such as
  // pageCategorie.
  const tag = {
    site: 'Espace client',
    univers: 'Offre',
    parcours: 'Migration_mobile',
    pageCategorie: 'Commande',
    ligneMarche: 'Mobile',
    ...(about !== 'nothing' && {
      [isWebArea ? 'client_id_contrat' : 'clientIdContrat']: stores.offerStore.contractId,
    }),
    ...(about === 'basket' && isWebArea && { panier: basketOf(stores) }),
    ...variables,
  };
  useTags(tag);
}

/** Tells the event log, once for each opening. */
export function useScreenTrace(name: string): void {
  const { logger } = useKaleon();
  // The effect below runs on mount alone, and the effect event spares it the name and the logger
  // as dependencies.
  const trace = useEffectEvent(() => logger?.traceScreen(name));
  useEffect(() => trace(), []);
}
