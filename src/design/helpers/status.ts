import { IconName } from '../icons/iconNames';
import { members } from '../members';
import type { ColorToken } from '../theme';

export const StatusState = members('SUCCESS', 'INFO', 'WARNING', 'ERROR');
export type StatusState = keyof typeof StatusState;

interface StatusLook {
  color: ColorToken;
  /** The quiet shade behind a message. */
  tint: ColorToken;
  icon: IconName;
}

/** How messages, marks and fields show a status. */
export const statusLooks: Record<StatusState, StatusLook> = {
  SUCCESS: { color: 'SUCCESS', tint: 'SUCCESS_FADE', icon: IconName.CHECK_CIRCLE },
  INFO: { color: 'INFO', tint: 'INFO_FADE', icon: IconName.INFOS_CIRCLE },
  WARNING: { color: 'WARNING', tint: 'WARNING_FADE', icon: IconName.ALERT },
  ERROR: { color: 'ERROR', tint: 'ERROR_FADE', icon: IconName.EXCLAMATION_CIRCLE },
};
