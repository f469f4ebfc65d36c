import { useTags } from '@/packages/kit';

/** Sent once the screen has its data. */
export const usePageTag = (page: string, hasData: boolean, fields?: object) =>
  useTags(
    {
      site: 'Espace_client',
      univers: 'Mes_commandes',
      parcours: 'Suivi_commande',
      page,
      pageCategorie: 'Information',
      ...fields,
    },
    hasData,
  );
