import { when } from 'mobx';

import { flag } from '@/core/config/tables/flag';
import type { Stores } from '@/core/stores';
import { network } from '@/platform/network';

type BoxStores = Pick<Stores, 'boxLoginStore' | 'dataStore'>;

/** The account of the box that is reached through the operator; null for the box at home. */
export type Way = string | null;

/** The way to the box that the screens are about. It stays open while its session is being renewed. */
export function openWay({
  boxLoginStore: login,
  distantConfigStore,
}: Pick<Stores, 'boxLoginStore' | 'distantConfigStore'>): Way {
  const isRenewing = login.shouldRefreshSession && !login.hasErrorInRefreshSession;
  const isRemote = login.isDistantAvailable || isRenewing;
  return isRemote && distantConfigStore.isToggleActive(flag.ENABLE_DISTANT_BOX_HANDLER)
    ? login.currentPfsId
    : null;
}

/** The box answers, at home or through the operator. */
export const isBoxReachable = ({ boxLoginStore, dataStore }: BoxStores): boolean =>
  boxLoginStore.isDistantAvailable || dataStore.isBoxAccessible;

/** The box answers, or will in a moment: its session is being renewed. */
export const isBoxExpected = (stores: BoxStores): boolean =>
  isBoxReachable(stores) || stores.boxLoginStore.shouldRefreshSession;

/** In milliseconds: as long as a phone on Wi-Fi takes to find out whether it is at home. */
const longestSearch = 3000;

/** For whoever asks at a start, or has just come home. Settles at once where no box can answer. */
export async function untilBoxAnswers(stores: BoxStores): Promise<void> {
  const mayAnswer = isBoxExpected(stores) || (await network.state()).type === 'wifi';
  if (mayAnswer) await when(() => isBoxReachable(stores), { timeout: longestSearch }).catch(() => {});
}

/** The box lets the application read and change its settings, also in a moment, when its session is renewed. */
export const isBoxManaged = ({ boxLoginStore: login, dataStore }: BoxStores): boolean =>
  login.isDistantAvailable ||
  login.shouldRefreshSession ||
  (login.isAuthenticatedAsAdmin && dataStore.isBoxAccessible);

/** The state of the Wi-Fi, as tags name it. */
export function wifiStatusOf(stores: BoxStores & Pick<Stores, 'wirelessStore'>): string {
  if (!isBoxReachable(stores)) return 'Non_connecte';
  return stores.wirelessStore.wifiUnified ? 'Unifie' : 'Desunifie';
}
