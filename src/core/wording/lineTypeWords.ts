import { TypeLine } from '@/core/enums';

const trackingWords: Partial<Record<TypeLine, string>> = {
  [TypeLine.MOBILE]: 'Mobile',
  [TypeLine.FIXE]: 'Kubo',
  [TypeLine.CLE4G]: 'Cle_4G_5G',
  [TypeLine.CLE5G]: 'Cle_4G_5G',
  [TypeLine.KUBO4G]: 'Box_4G_5G',
  [TypeLine.KUBO5G]: 'Box_4G_5G',
};

const offerPages: Partial<Record<TypeLine, string>> = {
  [TypeLine.MOBILE]: 'Offre_mon_forfait_mobile',
  [TypeLine.FIXE]: 'Offre_mon_forfait_fai',
  [TypeLine.CLE4G]: 'Offre_mon_forfait_cle_4g',
  [TypeLine.CLE5G]: 'Offre_mon_forfait_cle_5g',
  [TypeLine.KUBO4G]: 'Offre_mon_forfait_4g_box',
  [TypeLine.KUBO5G]: 'Offre_mon_forfait_5g_box',
};

/** The word for a kind of line in page tags. */
export const getTypeLineForTracking = (type: TypeLine): string => trackingWords[type] ?? 'None';

/** The name of the offer's page in page tags. */
export const getMyLinesPageWording = (type: TypeLine): string => offerPages[type] ?? 'Offre_mon_forfait';
