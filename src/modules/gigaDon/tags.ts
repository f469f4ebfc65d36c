export const giftPage = (page: string, pageCategorie = 'Information') => ({
  page,
  pageCategorie,
  parcours: 'Don_giga',
  univers: 'Offre',
});

export const variantOf = (hasVolumeToDistribute: boolean): string =>
  hasVolumeToDistribute ? '' : '#don_de_giga_en_cours#';
