import { IconName } from '../../icons/iconNames';
import { members } from '../../members';

export const AlertState = members('SUCCESS', 'INFO', 'WARNING', 'ERROR', 'DANGER', 'PRIMARY', 'TERTIARY');
export type AlertState = keyof typeof AlertState;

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
export const getAlertClassName = (state?: string) => (lookOf(state)[0] && state ? state.toLowerCase() : '');
