import { IconName } from '@/design/app';

import type { DataStore } from '../store/DataStore';
import { boxTypes } from '../types';
import type { Host } from '../types';
import { t } from './wording.fr';

/** Where each port stands on the picture of the box's back, from port 1 on. */
export const portTops: Record<boxTypes, number[]> = {
  [boxTypes.zolv]: [531, 447, 361, 275, 190],
  [boxTypes.corandel]: [531, 447, 361, 275, 190],
  [boxTypes.other]: [431, 347, 261, 175],
};

export const portsOf = (boxType: boxTypes): number[] => portTops[boxType].map((_, index) => index + 1);

export const boxIconOf = ({ isZolv }: DataStore) => (isZolv ? IconName.BOX_ZOLV : IconName.BOX);

export const firstDeviceOn = (dataStore: DataStore, port: number): Host | undefined =>
  dataStore.ethernetEquipmentList[dataStore.getEquipmentIndexFromPort(port)];

export const devicesBehind = (dataStore: DataStore, repeater: Host): (Host | undefined)[] =>
  dataStore.isZolv
    ? dataStore.getDevicesConnectedToRepeaterZolv(repeater)
    : dataStore.getDevicesConnectedToRepeater(repeater);

export const deviceCountText = (count: number): string =>
  t(`modules.boxHandler.equipments.${count > 1 ? 'devicesNumber' : 'deviceNumber'}`, {
    number: String(count),
  });
