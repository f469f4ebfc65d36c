import { IconColor, IconName } from '@/design/app';

import { toInteger } from './hosts';
import type { Numeric } from './types';
import { t } from './wording.fr';

export enum ForceSignal {
  WEAK,
  MEDIUM,
  GOOD,
}

/** The level of a reading in dBm; nothing without a reading. */
export function gradeSignal(rssi: Numeric | undefined): ForceSignal | undefined {
  const loss = Math.abs(toInteger(rssi));
  if (!loss) return undefined;
  if (loss < 60) return ForceSignal.GOOD;
  return loss < 75 ? ForceSignal.MEDIUM : ForceSignal.WEAK;
}

const looks = {
  [ForceSignal.WEAK]: { icon: IconName.WIFI_LOW, color: IconColor.ERROR, text: 'weakSignal' },
  [ForceSignal.MEDIUM]: { icon: IconName.WIFI_MEDIUM, color: IconColor.WARNING, text: 'mediumSignal' },
  [ForceSignal.GOOD]: { icon: IconName.WIFI, color: IconColor.SUCCESS, text: 'goodSignal' },
};

export const forceSignalIconFrom = (signal: ForceSignal) => looks[signal].icon;

export const forceSignalColorFrom = (signal: ForceSignal) => looks[signal].color;

export const forceSignalTextFrom = (signal: ForceSignal) =>
  t(`modules.boxHandler.equipmentDetail.${looks[signal].text}`);
