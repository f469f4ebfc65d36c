/*
 * Turns alert states into colours and icons. One table holds the strong colour and icon of a
 * state, two others the pale backgrounds. States are looked up as plain strings, so an unknown one
 * falls back and does not throw.
 */
import type { MessageLook } from '../../helpers/status';
import { IconName } from '../../icons/iconNames';
import { members } from '../../members';
import { getColorStyle, type ColorToken } from '../../theme';

export const AlertState = members('SUCCESS', 'INFO', 'WARNING', 'ERROR', 'DANGER', 'PRIMARY', 'TERTIARY');
export type AlertState = keyof typeof AlertState;

/**
 * A state added to `AlertState` needs a line here too, or it gets the fallback of `lookOf`.
 */
const looks = new Map<string, [color: string, icon: IconName]>([
  ['SUCCESS', ['#007B52', IconName.CHECK_CIRCLE]],
  ['INFO', ['#0C7B91', IconName.INFOS_CIRCLE]],
  ['WARNING', ['#FFBB33', IconName.ALERT]],
  ['DANGER', ['#D42D02', IconName.EXCLAMATION_CIRCLE]],
  ['ERROR', ['#D42D02', IconName.EXCLAMATION_CIRCLE]],
  ['TERTIARY', ['#25465f', IconName.INFOS_CIRCLE]],
  ['PRIMARY', ['#CC4E0A', IconName.INFOS_CIRCLE]],
]);

const lookOf = (state = '') => looks.get(state) ?? ['', IconName.INFOS_CIRCLE];

export const getAlertStyle = (state?: string) => lookOf(state)[0];
export const getAlertIconName = (state?: string) => lookOf(state)[1];

const tints = new Map<string | undefined, ColorToken>([
  ['SUCCESS', 'SUCCESS20'],
  ['WARNING', 'WARNING20'],
  ['ERROR', 'ERROR20'],
]);

/** The colours of an alert or a toast; without a state it has no edge to see. */
export function alertColors(state?: string): MessageLook {
  // INFO has no tint of its own, so it gets SECONDARY20 with #0C7B91 for icon and edge; SUCCESS
  // gets SUCCESS20 with #007B52.
  const tint = tints.get(state) ?? 'SECONDARY20';
  const iconColor = getAlertStyle(state) || getColorStyle('TERTIARY');
  return { tint, iconColor, edge: state ? iconColor : getColorStyle(tint) };
}

/**
 * Paler than the colours in `looks`, and separate from `tints`, which names theme colours.
 */
const infoColors = new Map<string | undefined, string>([
  ['SUCCESS', '#cfeae1'],
  ['INFO', '#d1edf1'],
  ['WARNING', '#fcf0d5'],
  ['DANGER', '#f7d7cf'],
  ['ERROR', '#f7d7cf'],
]);

/** The background of a notification that informs. */
export const getInfoColorStyle = (state?: string) => infoColors.get(state) ?? '';
