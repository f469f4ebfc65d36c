import { getURI } from '@/core/config/environments';
import { links } from '@/platform/links';

const site = (path: string) => getURI('MAGENTO') + path;
const help = (path: string) => getURI('UNAUTHENTICATED_ASSISTANCE') + path;

type Id = string | number;

/** The operator's pages that feature packages lead to. Paths without a host belong to the customer area. */
export const externalUrls = {
  get CGVOfDistanceSelling() {
    return site('/static/cms/tarifs/Conditions_Generales_De_Vente_A_Distance.pdf');
  },
  get CGS() {
    return site('/static/cms/tarifs/conditions-generales-de-service.pdf');
  },
  get Prices() {
    return site('/tarifs-conditions');
  },
  get PrivacyPolicy() {
    return site('/static/cms/tarifs/Politique_De_Confidentialite.pdf');
  },
  get InternationalPricing() {
    return help('/tarifs-communications-internationales');
  },
  get Contact() {
    return help('/s/contact');
  },
  EligibleForRenewal: (contractId: Id) => site(`/telephones-mobiles/renouvellement/#contract=${contractId}`),
  AccountOfferDetails: (id: Id) => `/mon-compte/details-offre/${id}`,
  AccountOfferPricing: (id: Id) => `/mon-compte/offre/${id}/details/tarif`,
  AccountOffer: (id: Id) => `/offre/${id}`,
};

/** Opens an address outside the application, when the device knows how. */
export async function openExternalUrls(url: string): Promise<void> {
  if (await links.canOpen(url)) await links.open(url);
}
