import type { SimRecord } from '@/modules/myLines';
import { device } from '@/platform/device';

import { esimStatusPublished, esimType } from './enums';

const digital: unknown[] = [esimType.DIGITAL_ESIM, esimType.VOUCHER_ESIM];
const waiting: unknown[] = [esimStatusPublished.PUBLISHED, esimStatusPublished.DELETED];

/** The first API level of Android that lets an application install a profile. */
const firstAndroid = 28;

/** Whether a SIM card is a digital one that is on no phone. */
export const isReadyToInstall = (sim: SimRecord | undefined): boolean =>
  digital.includes(sim?.support) && waiting.includes(sim?.etatPlateforme);

export const canInstallInApplication = (): boolean =>
  device.os() === 'ios' || Number.parseInt(device.osVersion(), 10) >= firstAndroid;
