import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';

import type { BoxResult } from '../api/attempt';
import { customizeWifi, getWireless } from '../api/wireless';
import { bandNumbers, WifiBand } from '../wifiBands';

/** How long the box needs before it reports a change, in milliseconds. */
const applyingTime = 1000;

const suffixes = { [WifiBand.BAND_2_4]: '', [WifiBand.BAND_5]: '-5Ghz', [WifiBand.BAND_6]: '-6Ghz' };

export const getBandForWifiName = (band: WifiBand, withSuffix: boolean): string =>
  withSuffix ? suffixes[band] : '';

export interface WifiChange {
  ssid: string;
  password: string;
  bands: WifiBand[];
  /** The names tell the bands apart. */
  withSuffix?: boolean;
}

/**
 * Succeeds when the box accepted every band. The requests leave together, since the first change may drop the phone
 * from the Wi-Fi; for the same reason the read that follows may fail without harm.
 */
export async function saveWifi(
  stores: RootStore,
  { ssid, password, bands, withSuffix = false }: WifiChange,
): Promise<BoxResult> {
  const results = await Promise.all(
    bands.map((band) =>
      customizeWifi(stores, bandNumbers[band], password, ssid + getBandForWifiName(band, withSuffix)),
    ),
  );
  if (results.some(({ success }) => success)) {
    await sleep(applyingTime);
    await getWireless(stores);
  }
  return { success: results.length > 0 && results.every(({ success }) => success) };
}
