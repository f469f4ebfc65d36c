/** How tags name the home screen. */
export const homePage = {
  page: 'Liste_des_lignes',
  pageCategorie: 'Information',
  parcours: 'Hub',
  univers: 'Accueil',
};

/** How the tags of its bell, its notices and its banners name it. */
export const homeElementsPage = {
  page: 'Homepage',
  pageCategorie: 'Information',
  parcours: 'Homepage',
  univers: 'Homepage',
};
