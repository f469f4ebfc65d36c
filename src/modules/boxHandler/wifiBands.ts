import type { Numeric } from './types';

/** Each value is the band's label. */
export enum WifiBand {
  BAND_2_4 = '2,4\u00a0GHz',
  BAND_5 = '5\u00a0GHz',
  BAND_6 = '6\u00a0GHz',
}

export interface WifiInfo {
  band: WifiBand;
  ssid: string;
  password: string;
  protocol: string;
}

/** How a request names a band. */
export const bandNumbers = { [WifiBand.BAND_2_4]: 24, [WifiBand.BAND_5]: 5, [WifiBand.BAND_6]: 6 } as const;

const bandsByIdentifier = new Map([
  ['24', WifiBand.BAND_2_4],
  ['2.4', WifiBand.BAND_2_4],
  ['5', WifiBand.BAND_5],
  ['6', WifiBand.BAND_6],
]);

export const getWifiBand = (identifier: Numeric | undefined): WifiBand | undefined =>
  bandsByIdentifier.get(String(identifier));

const bandOrder = Object.values(WifiBand);

/** By rising frequency: the first entry is the main network. */
export const sortWifiInfo = (one: WifiInfo, other: WifiInfo): number =>
  bandOrder.indexOf(one.band) - bandOrder.indexOf(other.band);
