export { objectToString as abTestRecords } from '@/core/utils/tags';

/** What describes a page about lines to the operator's statistics. */
export const getMyLinesPageParams = (page: string) => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Mes_lignes',
  univers: 'Mes_lignes',
});
