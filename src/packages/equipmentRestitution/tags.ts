/*
 * Builds the tracking tags of the return journey: pageTag puts the fixed site, universe and
 * journey around a page name, and clickTag copies a page's tag and adds the click to it.
 */
import type { Tag } from '@/packages/kit';

export const pageTag = (page: string, pageCategorie = 'Tunnel'): Tag => ({
  site: 'Espace client',
  univers: 'Ma_kubo_et_ma_ligne_fixe',
  parcours: 'Restitution_materiel',
  page,
  pageCategorie,
});

/**
 * Because the page is spread in, a click also reports the page and category it happened on.
 */
const clickTag = (page: Tag, actionClic: string, categorieClic: string, nomClic: string): Tag => ({
  ...page,
  event: 'click',
  actionClic,
  categorieClic,
  nomClic,
});

export const modesPage = pageTag('Choix_mode_restitution');

export const confirmationPage = (mode: string): Tag =>
  pageTag(`Confirmation_fin_parcours_restitution_${mode}`, 'Confirmation');

/**
 * downloadLabel is tied to the confirmation page of A_DOMICILE, the two others to the page where
 * the mode is chosen.
 */
export const clicks = {
  editAddress: clickTag(modesPage, 'Clic_affichage', 'Adresse', 'Modifier'),
  findPostPoint: clickTag(
    modesPage,
    'Clic_redirection',
    'Localisation_point_depot',
    'Localiser_le_point_le_plus_proche_de_chez_moi',
  ),
  downloadLabel: clickTag(
    confirmationPage('A_DOMICILE'),
    'Clic_redirection',
    'Telechargement_etiquette',
    'Telecharger_mon_etiquette',
  ),
};
