import { useEffect } from 'react';

import { TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';

import { usePageTag } from './usePageTag';
import { useTags } from './useTags';

/**
 * The pages that the operator's tag plan numbers, one function each, named after its number in the plan. A
 * screen calls its function while it is displayed, and the page is counted when the plan says so.
 */

/** A page about the home box. */
const boxPage = (page: string, parcours = 'Gestion_kubo', pageCategorie = 'Information'): TagFields => ({
  page,
  pageCategorie,
  parcours,
  univers: 'Offre',
});

const namePage = (page: string): TagFields => ({
  page,
  parcours: 'Personnalisation_ligne',
  univers: 'Offre',
});

const equipmentJourney = 'Gestion_kubo_gerer_mes_equipements';
const notificationJourney = 'Activation_notifications';

/** The screen that the customer came from. */
const boxOrigin = (origin: string) => ({ variablesSpecifiques: `gestionKuboProvenance=${origin}` });
const scanOrigin = (origin: string) => ({ variablesSpecifiques: `scanEtiquetteProvenance=${origin}` });

function useSender(): (page: TagFields) => void {
  const { sendTags } = useTags();
  return (page) => void sendTags(TagCoType.PAGE, page);
}

/**
 * Counts the page each time the screen gains the focus, and when a web page that covered it closes. A window
 * counts while it is open, and anew when what it is about changes.
 */
function useOnFocus(page: TagFields, isOpen = true, subject?: unknown): void {
  usePageTag(isOpen ? page : undefined, 'focus', [subject]);
}

/** Counts the page each time it opens, whatever has the focus. */
function useOnOpening(page: TagFields, isOpen: boolean): void {
  const send = useSender();
  useEffect(() => {
    if (isOpen) send(page);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening
  }, [isOpen]);
}

/** Counts the page once. */
const useOnFirstDisplay = (page: TagFields) => useOnOpening(page, true);

export const useTracking12 = (name: 'Kubo' | 'Wifi') =>
  useOnFocus(boxPage(`${name}_accueil`, 'Gestion_kubo_controle_acces'));

export const useTracking13and14 = (isWifi: boolean) =>
  useOnFocus(
    boxPage(`${isWifi ? 'Wifi' : 'Kubo'}_formulaire_complet`, 'Gestion_kubo_ajout_pause', 'Formulaire'),
  );

export const useTracking196 = () =>
  useOnFocus(boxPage('Kubo_liste_appareils', 'Gestion_kubo_ajout_pause_gestion_appareils'));

export const useTracking197 = (isOpen: boolean) =>
  useOnFocus(boxPage('Wifi_partage_qr_code', 'Gestion_kubo_partage_wifi'), isOpen);

export const useTracking468 = (isOpen: boolean) =>
  useOnFocus(
    {
      ...boxPage('Information_redirection_vers_parametres_telephone', notificationJourney),
      univers: 'Compte_info_perso',
    },
    isOpen,
  );

export const useTracking610 = (isOpen: boolean) =>
  useOnFocus(boxPage('Avantages_pour_suivi_conso', notificationJourney), isOpen);

export const useTracking611 = (isOpen: boolean) =>
  useOnFocus(boxPage('Avantages_pour_tchatbot', notificationJourney), isOpen);

export const useTracking1497 = (pageVariante: string, variablesSpecifiques: string) =>
  useOnFocus({ ...boxPage('Home_gestion_kubo'), pageVariante, variablesSpecifiques });

export const useTracking1498 = (isOpen: boolean) =>
  useOnOpening(boxPage('Modale_explication_frequence_wifi'), isOpen);

export const useTracking1499 = (isUnified: boolean) =>
  useOnFocus({
    ...boxPage('Personnaliser_mon_wifi'),
    pageVariante: `gestionKuboStatutWifi=${isUnified ? 'Unifie' : 'Desunifie'}`,
  });

/** Returns the function that counts the page with its variant, at any time. */
export function useTracking1500(): (pageVariante: string) => void {
  const send = useSender();
  return (pageVariante) => send({ ...boxPage('Personnaliser_mon_wifi_validation'), pageVariante });
}

export const useTracking1501 = (isOpen: boolean) =>
  useOnOpening(
    { ...boxPage('Personnaliser_mon_wifi_confirmation'), pageVariante: 'gestionKuboStatutWifi=Desunifie' },
    isOpen,
  );

export const useTracking1502 = (origin: string) =>
  useOnFirstDisplay({ ...boxPage('Se_connecter_espace_admin_kubo'), ...boxOrigin(origin) });

export const useTracking1503 = (origin: string) =>
  useOnFirstDisplay({ ...boxPage('Connexion_interface_administration'), ...boxOrigin(origin) });

export const useTracking1504 = (origin: string) =>
  useOnFirstDisplay({ ...boxPage('Choisir_nouveau_mdp'), ...boxOrigin(origin) });

export const useTracking1505 = (isOpen: boolean) =>
  useOnFocus(boxPage('Confirmation_connexion_espace_admin'), isOpen);

export const useTracking1506 = (origin: string) =>
  useOnFocus({
    ...boxPage('Connexion_espace_admin_Kubo', 'Gestion_kubo', 'Confirmation'),
    ...boxOrigin(origin),
  });

export const useTracking1507 = (origin: string) =>
  useOnFocus({ ...boxPage('Connexion_telephone_a_ma_box'), ...scanOrigin(origin) });

export const useTracking1508 = () => useOnFocus(boxPage('Scan_etiquette_autorisation_acces'));

/** Returns the function that counts the page: `const handleTags = useTracking1511(parentScreen)`. */
export function useTracking1511(origin: string): () => void {
  const send = useSender();
  const page = boxPage('Confirmation_connexion_kubo', 'Gestion_kubo', 'Confirmation');
  return () => send({ ...page, ...scanOrigin(origin) });
}

export const useTracking1512 = (origin: string) =>
  useOnFocus({ ...boxPage('Echec_appairage'), ...scanOrigin(origin) });

export const useTracking1539 = () => useOnFocus(boxPage('Liste_equipements_generique', equipmentJourney));

export const useTracking1540 = () => useOnFocus(boxPage('Liste_equipements_wifi', equipmentJourney));

export const useTracking1541 = () => useOnFocus(boxPage('Liste_equipements_ethernet', equipmentJourney));

export const useTracking1542 = () => useOnFocus(boxPage('Fiche_kubo', equipmentJourney));

export const useTracking1543 = (isOpen: boolean) =>
  useOnOpening(boxPage('Fiche_kubo', 'Demande_confirmation_redemarrage_kubo'), isOpen);

export const useTracking1544 = () => useOnFocus(boxPage('Fiche_equipement', equipmentJourney));

export const useTracking1590 = (isGuestActive: boolean, isOpen: boolean) =>
  useOnFocus(
    {
      ...boxPage('Choix_wifi_partage', 'Gestion_kubo_partage_wifi'),
      pageVariante: `[wifiInviteActive=${isGuestActive ? 'oui' : 'non'}]`,
    },
    isOpen,
    isGuestActive,
  );

export const useTracking1663 = (isShown: boolean) =>
  useOnOpening(boxPage('Erreur_kubo_non_reconnue', 'Gestion_kubo_connexion', 'Erreur'), isShown);

/** Returns the function that counts the page: `const sendTracking = useTracking1664()`. */
export function useTracking1664(): () => void {
  const send = useSender();
  return () =>
    send(boxPage('Confirmation_bonne_saisie_mot_passe_admin_Kubo', 'Gestion_kubo', 'Confirmation'));
}

export const useTracking1705 = () => useOnFocus(namePage('Confirmation_renommer_ma_ligne'));

export const useTracking1713 = () => useOnFocus(namePage('Formulaire_renommer_ma_ligne'));

export const useTracking1717 = () => useOnFocus(namePage('Liste_lignes'));
