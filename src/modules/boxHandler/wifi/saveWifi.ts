import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';

import { attempt } from '../api/attempt';
import type { BoxResult } from '../api/attempt';
import { fetchBoxToken } from '../api/boxIhmApiHandler';
import { initBoxHandler } from '../api/initBoxHandler';
import { customizeWifi, getWireless } from '../api/wireless';
import { openWay } from '../reach';
import { bandNumbers } from '../wifiBands';
import type { WifiBand } from '../wifiBands';
import { nameOfBand } from './names';

/** How long the box needs before it reports a change, in milliseconds. */
const applyingTime = 1000;

export interface WifiChange {
  ssid: string;
  password: string;
  bands: WifiBand[];
  /** The names tell the bands apart. */
  withSuffix?: boolean;
}

interface BandChange extends BoxResult {
  band: WifiBand;
  name: string;
}

/** The phone doesn't know the new key, and will not come back by itself. */
function noteLostPhone(stores: RootStore, changes: BandChange[], password: string): void {
  const { dataStore, wirelessStore } = stores;
  const taken = changes.filter(({ success, isUnanswered }) => success || isUnanswered);
  const joined = taken.find(({ band }) => band === wirelessStore.useBand) ?? taken[0]!;
  wirelessStore.setNewAccess({
    ssid: joined.name,
    password,
    protocol: wirelessStore.bandData(joined.band)?.protocol || 'WPA2',
    isConfirmed: joined.success,
  });
  dataStore.isBoxAccessible = false;
  // Unless the box was only slow.
  void initBoxHandler(stores);
}

/**
 * Succeeds when every band has its new name and key. The first change may drop the phone from the Wi-Fi: so the
 * requests leave together, once each has its token, and the read that follows only decides where a response was lost.
 */
export const saveWifi = (
  stores: RootStore,
  { ssid, password, bands, withSuffix = false }: WifiChange,
): Promise<BoxResult> =>
  attempt(stores, 'saveWifi', async () => {
    const way = openWay(stores);
    const tokens = await Promise.all(bands.map(() => fetchBoxToken(stores, { way })));
    const changes = await Promise.all(
      bands.map(async (band, index) => {
        const name = nameOfBand(ssid, band, withSuffix);
        const options = { way, btoken: tokens[index] };
        return { band, name, ...(await customizeWifi(stores, bandNumbers[band], password, name, options)) };
      }),
    );
    if (!changes.some(({ success, isUnanswered }) => success || isUnanswered)) return { success: false };

    await sleep(applyingTime);
    const wasRead = (await getWireless(stores, way)).success;
    if (!wasRead && way === null) noteLostPhone(stores, changes, password);
    const isReported = ({ band, name }: BandChange) => {
      const reported = stores.wirelessStore.bandData(band);
      return wasRead && reported?.ssid === name && reported.password === password;
    };
    const missing = changes.filter(
      (change) => !change.success && !(change.isUnanswered && isReported(change)),
    );
    return {
      success: missing.length === 0,
      isUnanswered: !wasRead && missing.some(({ isUnanswered }) => isUnanswered),
    };
  });
