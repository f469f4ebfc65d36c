import { buildSettings } from '@/core/config/buildSettings';
import type { SimRecord } from '@/modules/myLines';
import { device } from '@/platform/device';
import type { EsimRequest } from '@/platform/esim/types';

import { eSimList, esimStatusPublished, platformState } from './enums';

const digital: unknown[] = Object.values(eSimList);
const waiting: unknown[] = [esimStatusPublished.PUBLISHED, esimStatusPublished.DELETED];

/** The first API level of Android that lets an application install a profile. */
const firstAndroid = 28;

const { ACTIF, INACTIF, INSTALLE, TELECHARGE } = platformState;
const onPhone: unknown[] = [ACTIF, INACTIF, INSTALLE, TELECHARGE];

/** Whether a SIM card's profile was downloaded. */
export const isOnPhone = (sim: SimRecord | undefined): boolean => onPhone.includes(sim?.etatPlateforme);

/** Whether a SIM card is a digital one that is on no phone. */
export const isReadyToInstall = (sim: SimRecord | undefined): boolean =>
  digital.includes(sim?.support) && waiting.includes(sim?.etatPlateforme);

export const canInstallInApplication = (): boolean =>
  device.os() === 'ios' || Number.parseInt(device.osVersion(), 10) >= firstAndroid;

/** What the system needs to download a profile; nothing for a SIM card whose code isn't known. */
export function setUpRequestOf(sim: SimRecord | undefined): EsimRequest | undefined {
  if (!sim?.codeActivation) return undefined;
  const address = sim.adresseSmdp__PLUS || buildSettings.ESIM_SMDP_ADDRESS;
  if (device.os() === 'ios') return { address, confirmationCode: sim.codeActivation };
  // An activation code, in version 1 of the GSMA's format.
  return { address: '', confirmationCode: ['1', address, sim.codeActivation].join('$') };
}
