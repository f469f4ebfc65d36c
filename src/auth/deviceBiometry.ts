import { BiometryStatePerm, biometryMode } from '@/core/enums';
import { device } from '@/platform/device';
import { keychain } from '@/platform/keychain';
import type { FaceIdPermission } from '@/platform/keychain/types';

export interface AvailableBiometry {
  isAvailable: boolean;
  /** Null when nothing can recognise the owner. */
  biometryType: biometryMode | null;
  biometryStatePerm: BiometryStatePerm;
}

const { ACCEPTED, NOT_REGISTERED, REFUSED, REQUESTABLE, UNAVAILABLE } = BiometryStatePerm;
const { FACEID, TOUCHID } = biometryMode;

const isIos = () => device.os() === 'ios';

const facePermissions: Record<FaceIdPermission, BiometryStatePerm> = {
  granted: ACCEPTED,
  denied: REQUESTABLE,
  unavailable: NOT_REGISTERED,
  blocked: REFUSED,
};

export const isBiometricHardwareAvailable = async (): Promise<boolean> =>
  isIos() || (await keychain.sensor()) !== null;

/** Whether a protected entry could be read. On a phone that recognises faces, it may have to ask first. */
export async function canRetrieveFromBiometry(): Promise<boolean> {
  if (!isIos() || (await keychain.sensor()) === 'fingerprint') return true;
  return (await keychain.requestFaceIdPermission()) === 'granted';
}

async function ofAndroid(): Promise<[biometryMode, BiometryStatePerm]> {
  const enrolled = await keychain.enrolledBiometry();
  if (enrolled === 'face') return [FACEID, ACCEPTED];
  return [TOUCHID, enrolled === 'fingerprint' ? ACCEPTED : NOT_REGISTERED];
}

async function ofIos(): Promise<[biometryMode, BiometryStatePerm]> {
  if ((await keychain.sensor()) !== 'fingerprint') {
    return [FACEID, facePermissions[await keychain.faceIdPermission()]];
  }
  return [TOUCHID, (await keychain.enrolledBiometry()) === 'fingerprint' ? ACCEPTED : UNAVAILABLE];
}

/** What the phone offers to protect the customer's secrets. */
export async function biometryAvailableType(): Promise<AvailableBiometry> {
  if (!(await isBiometricHardwareAvailable())) {
    return { isAvailable: false, biometryType: null, biometryStatePerm: UNAVAILABLE };
  }
  const [biometryType, biometryStatePerm] = await (isIos() ? ofIos() : ofAndroid());
  return { isAvailable: true, biometryType, biometryStatePerm };
}
