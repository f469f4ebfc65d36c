import type { IconName } from '@/design/icons/iconNames';

import type { NotificationSettings } from '../featureSections';

const halfAYear = 182 * 24 * 60 * 60;

/** What the application adds to each kind of notice. Kinds that are not listed are not shown. */
export const notifications: Record<string, NotificationSettings & { icon: IconName }> = {
  alerte_impayes_detail: { icon: 'tsr-file-euro', link: 'zuvep://mes-factures' },

  alerte_uberisation_default: { icon: 'tsr-calendar-check', link: 'zuvep://uberisation' },
  alerte_uberisation_delayed: { icon: 'tsr-clock', link: 'zuvep://uberisation' },
  alerte_uberisation_notation: { icon: 'tsr-star', link: 'zuvep://uberisation' },

  alerte_incident_global: {
    icon: 'tsr-exclamation-circle',
    modal: true,
    link: 'uriconfig://panneReseau',
    webviewTitle: 'Pannes du réseau',
  },
  alerte_depassement_forfait_100: { icon: 'tsr-mobile-up-down', link: 'zuvep://ma-conso/{contractId}' },
  alerte_depassement_forfait_80: { icon: 'tsr-mobile-up-down', link: 'zuvep://ma-conso/{contractId}' },
  alerte_Restitution_Equipement_Kubo: {
    icon: 'tsr-parcel',
    link: 'zuvep://restitution-equipement/{contractId}',
  },

  alerte_ENRICHISSEMENT_BRINDEL: { icon: 'tsr-sun-euro', modal: true, link: 'zuvep://offres/{contractId}' },
  alerte_ENRICHISSEMENT_AVANT_MIG_MOBILE: { icon: 'tsr-mobile-euro', link: 'zuvep://offres/{contractId}' },
  alerte_ENRICHISSEMENT_APRES_MIG_MOBILE: { icon: 'tsr-mobile-euro', link: 'zuvep://offres/{contractId}' },
  alerte_ENRICHISSEMENT_AVANT_MIG_FIXE: { icon: 'tsr-box', link: 'zuvep://offres/{contractId}' },
  alerte_ENRICHISSEMENT_APRES_MIG_FIXE: { icon: 'tsr-box', link: 'zuvep://offres/{contractId}' },

  alerte_non_personnalisation: { icon: 'tsr-pencil', link: 'zuvep://renommer-mes-lignes' },
  alerte_magasin_favori: { icon: 'tsr-store', link: 'zuvep://boutique-favorite' },
  alerte_reseau_mobile: { icon: 'tsr-network', link: 'zuvep://test-debit-mobile' },
  alerte_maj_coordonnees: {
    icon: 'tsr-identity',
    link: 'zuvep://maj-coordonnees',
    secondsUntil: { nextAppearance: halfAYear },
  },
};

/** The most pressing kinds first. */
export const notificationPrioritization = Object.keys(notifications);
