import type { WifiNetwork } from '../types';
import type { WifiInfo } from '../wifiBands';
import { t } from './wording.fr';

export type WifiAccess = Omit<WifiInfo, 'band'>;

export const accessOf = ({ id = '', security }: WifiNetwork): WifiAccess => ({
  ssid: id,
  password: security?.passphrase ?? '',
  protocol: security?.protocol ?? '',
});

const escape = (text: string) => text.replace(/[\\;,:"]/g, '\\$&');

/** What another phone scans to join the network. */
export const qrTextOf = ({ ssid, protocol, password }: WifiAccess): string =>
  `WIFI:S:${escape(ssid)};T:${protocol};P:${escape(password)};H:false`;

export const shareTextOf = ({ ssid, password }: WifiAccess): string =>
  `${t('modules.boxHandler.wifiTitleLabel')}: ${ssid}\n${t('modules.boxHandler.customizeWifiLabel')}: ${password}`;
