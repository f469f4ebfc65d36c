import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { deviceOf } from '@/core/utils/lineTypes';
import type { LineDevice } from '@/core/utils/lineTypes';

const trackingWords: Record<LineDevice, string> = {
  phone: 'Mobile',
  key: 'Cle_4G_5G',
  homeBox: 'Kubo',
  wirelessBox: 'Box_4G_5G',
  unknown: 'None',
};

const offerPages: Record<LineKind, string> = {
  [TypeLine.MOBILE]: 'Offre_mon_forfait_mobile',
  [TypeLine.FIXE]: 'Offre_mon_forfait_fai',
  [TypeLine.CLE4G]: 'Offre_mon_forfait_cle_4g',
  [TypeLine.CLE5G]: 'Offre_mon_forfait_cle_5g',
  [TypeLine.KUBO4G]: 'Offre_mon_forfait_4g_box',
  [TypeLine.KUBO5G]: 'Offre_mon_forfait_5g_box',
  [TypeLine.MOBILE_DATA_FIXE]: 'Offre_mon_forfait',
  [TypeLine.NONE]: 'Offre_mon_forfait',
};

/** The word for a kind of line in page tags. */
export const getTypeLineForTracking = (type: LineKind): string => trackingWords[deviceOf(type)];

/** The name of the offer's page in page tags. */
export const getMyLinesPageWording = (type: LineKind): string => offerPages[type];
