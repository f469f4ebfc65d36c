import type { RootStore, Stores } from '@/core/stores';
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

/** A network's name and key. */
export interface Access {
  ssid: string;
  password: string;
}

export interface WifiChange {
  /** What isn't typed is taken from this band, as the box has it when the change is sent. */
  from: WifiBand;
  typed: Partial<Access>;
  bands: WifiBand[];
  /** The names tell the bands apart. */
  withSuffix?: boolean;
}

function changedAccess(
  { wirelessStore }: Pick<Stores, 'wirelessStore'>,
  { from, typed }: WifiChange,
): Access | undefined {
  const known = wirelessStore.bandData(from);
  return known && { ...known, ...typed };
}

/** The box reports every band as it was asked for. */
export function isWifiReported(stores: Pick<Stores, 'wirelessStore'>, change: WifiChange): boolean {
  const access = changedAccess(stores, change);
  return change.bands.every((band) => {
    const reported = stores.wirelessStore.bandData(band);
    const isNamed = !!access && reported?.ssid === nameOfBand(access.ssid, band, !!change.withSuffix);
    return isNamed && reported.password === access.password;
  });
}

interface BandChange extends BoxResult {
  band: WifiBand;
  name: string;
}

/** The phone doesn't know the new key, and will not come back by itself. */
function noteLostPhone(stores: RootStore, taken: BandChange[], password: string): void {
  const { dataStore, wirelessStore } = stores;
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
export const saveWifi = (stores: RootStore, change: WifiChange): Promise<BoxResult> =>
  attempt(stores, 'saveWifi', async () => {
    const { bands, withSuffix = false } = change;
    const way = openWay(stores);
    const isLasting = stores.signOuts.watch();
    const access = (await getWireless(stores, way)).success && changedAccess(stores, change);
    if (!access) return { success: false };
    const { ssid, password } = access;
    const tokens = way === null ? [] : await Promise.all(bands.map(() => fetchBoxToken(stores, way)));
    const results = await Promise.all(
      bands.map(async (band, index) => {
        const name = nameOfBand(ssid, band, withSuffix);
        const options = { way, btoken: tokens[index] };
        return { band, name, ...(await customizeWifi(stores, bandNumbers[band], password, name, options)) };
      }),
    );
    const taken = results.filter(({ success, isUnanswered }) => success || isUnanswered);
    if (taken.length === 0) {
      await getWireless(stores, way);
      return { success: false };
    }
    await sleep(applyingTime);
    const wasRead = (await getWireless(stores, way)).success;
    if (!wasRead && way === null && isLasting()) noteLostPhone(stores, taken, password);
    const success = results.every((result) => result.success) || (wasRead && isWifiReported(stores, change));
    if (success) return { success };
    const isDone = ({ band, ...result }: BandChange) =>
      result.success || (wasRead && isWifiReported(stores, { ...change, bands: [band] }));
    return {
      success,
      isUnanswered: !wasRead && taken.some(({ isUnanswered }) => isUnanswered),
      isPartial: taken.some(isDone),
    };
  });
