import { BiometryStatePerm, biometryMode } from '@/core/enums';
import { IconName } from '@/design/app';
import { device } from '@/platform/device';

import { t } from '../wording.fr';

export interface BiometryWording {
  /** The phone's biometry as texts name it: "l'empreinte digitale". */
  bioString: string;
  /** Its name in tags. */
  bioTAG: 'FaceID' | 'TouchID';
  iconName: IconName;
}

export interface BiometryWordingCallbacks {
  onSuccess: (wording: BiometryWording) => void;
  /** Nothing could protect a sign-in for now. */
  onFailed: () => void;
}

const usable: unknown[] = [BiometryStatePerm.ACCEPTED, BiometryStatePerm.REQUESTABLE];

const kinds = {
  [biometryMode.FACEID]: { key: 'faceId', bioTAG: 'FaceID', iconName: IconName.FACEID },
  [biometryMode.TOUCHID]: { key: 'touchId', bioTAG: 'TouchID', iconName: IconName.FINGERPRINT },
  [biometryMode.NONE]: null,
} as const;

/** Names the phone's biometry to one of the callbacks. Without a text for it, neither is called. */
export function getBiometryWording(
  type: biometryMode | null,
  permission: BiometryStatePerm,
  { onSuccess, onFailed }: BiometryWordingCallbacks,
): void {
  const kind = usable.includes(permission) && type !== null && kinds[type];
  if (!kind) return onFailed();
  const { key, ...names } = kind;
  const bioString = t(`modules.login.biometry.${device.os()}.${key}`);
  if (bioString) onSuccess({ bioString, ...names });
}
