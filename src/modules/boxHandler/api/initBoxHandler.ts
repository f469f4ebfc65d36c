import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';
import { wifi } from '@/platform/wifi';

import { apiList } from './addresses';
import { apiClient } from './apiClient';
import { retakeAccess } from './atHome';
import { reportOf } from './attempt';
import { getDevice, getHasZolvAdminPwd } from './boxData';
import type { SummaryReport } from './boxData';

const lastAttempt = 3;
const pause = 500;
/** In milliseconds: the Wi-Fi restarts with its settings, and meanwhile the phone is on its other network. */
const shortAbsence = 15_000;

let probeCount = 0;

/** Whether the box answers on the phone's own network. Silence is no fault: the phone is somewhere else. */
export async function isBoxAnswering(stores: RootStore): Promise<boolean> {
  try {
    const { internet } = reportOf(await apiClient(stores).get<SummaryReport[]>(apiList.SUMMARY));
    if (!stores.boxLoginStore.isDistantAvailable) stores.dataStore.setInternetState(internet?.state);
    return true;
  } catch {
    return false;
  }
}

/** Drops the outcome of a probe under way, which is about a network that the phone has left. */
export function stopProbe(): void {
  probeCount += 1;
}

/** Reads which model it is, and so how to become its administrator. */
export async function identifyBox(stores: RootStore): Promise<void> {
  await getDevice(stores);
  if (stores.dataStore.isZolv && stores.dataStore.isBoxAccessible) void getHasZolvAdminPwd(stores);
}

/** A newer probe, or a sign-out, makes this one's outcome worthless. */
function startProbe({ signOuts }: RootStore): () => boolean {
  stopProbe();
  const probe = probeCount;
  const isLasting = signOuts.watch();
  return () => probe === probeCount && isLasting();
}

/** Finds out whether the phone is at home. It counts as away only after the last of the tries. */
export async function initBoxHandler(stores: RootStore): Promise<void> {
  const isCurrent = startProbe(stores);
  for (let attempt = 1; isCurrent(); attempt += 1) {
    const isAnswering = await isBoxAnswering(stores);
    if (!isCurrent()) return;
    const isDecided = isAnswering || attempt === lastAttempt;
    if (isDecided) stores.dataStore.isBoxAccessible = isAnswering;
    if (isAnswering) return identifyBox(stores);
    if (isDecided) return;
    await sleep(attempt * pause);
  }
}

/** Looks for the box on each Wi-Fi that the phone meets. On any other network it is out of reach. */
export async function followNetwork(stores: RootStore, networkType: string): Promise<void> {
  // A network that the application has joined is not the one that the system reports.
  if (wifi.isHeld()) return;
  if (networkType === 'wifi') {
    const { boxLoginStore: login, dataStore } = stores;
    if (!login.isAccessRefused) await login.restoreAccess();
    await initBoxHandler(stores);
    if (login.isAccessRefused && dataStore.isBoxAccessible) await retakeAccess(stores);
    return;
  }
  const isCurrent = startProbe(stores);
  if (stores.dataStore.isBoxAccessible) await sleep(shortAbsence);
  if (isCurrent()) stores.dataStore.isBoxAccessible = false;
}
