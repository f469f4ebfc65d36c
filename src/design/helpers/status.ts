import { IconName } from '../icons/iconNames';
import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';

export const StatusState = members('SUCCESS', 'INFO', 'WARNING', 'ERROR');
export type StatusState = keyof typeof StatusState;

/** The colours of an alert or a toast. */
export interface MessageLook {
  edge: string;
  iconColor: string;
  tint: ColorToken;
}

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

/** An unknown status, as content from outside may name one, looks like an information. */
export const statusLook = (status = 'INFO') =>
  statusLooks[Object.hasOwn(statusLooks, status) ? (status as StatusState) : 'INFO'];

export function messageLook(status?: StatusState): MessageLook {
  const { color, tint } = statusLook(status);
  return { edge: getColorStyle(color), iconColor: getColorStyle(color), tint };
}
