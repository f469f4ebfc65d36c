import { getConfigParameter } from '@/core/config/appConfig';
import type { NetworkState } from '@/platform/network/types';

export type Verdict = 'GOOD' | 'MEDIUM' | 'BAD';

type Bounds = [first: number, second: number, third: number];

/** In megabits per second. */
const DefaultMobileNetworkValue = {
  global: [1, 2, 8],
  web: [1, 3, 8],
  video: [2, 6, 25],
  upload: [1, 4, 10],
  download: [3, 10, 30],
  sms: [0.1, 0.3, 1],
  mail: [0.3, 1, 3],
} satisfies Record<string, Bounds>;

export type Need = keyof typeof DefaultMobileNetworkValue;

function boundsOf(need: Need): Bounds {
  const configured = getConfigParameter('mobileNetworkValue')?.[need];
  return configured && configured.length >= 3 ? (configured as Bounds) : DefaultMobileNetworkValue[need];
}

const megabits = (bitsPerSecond: number) => bitsPerSecond / 1e6;

/** Throughputs are in bits per second, the latency in milliseconds. Each is 0 until measured, and NaN if that failed. */
export interface Measurement {
  download: number;
  upload: number;
  latency: number;
}

export function rateNeed(need: Need, throughput: number): Verdict {
  const [first, second] = boundsOf(need);
  if (megabits(throughput) >= second) return 'GOOD';
  return megabits(throughput) >= first ? 'MEDIUM' : 'BAD';
}

export function rateLatency(latency: number): Verdict {
  if (latency < 50) return 'GOOD';
  return latency < 100 ? 'MEDIUM' : 'BAD';
}

export function rateConnection({ download, upload, latency }: Measurement): Verdict {
  const [, medium, good] = boundsOf('global');
  const [mediumLatency = 100, goodLatency = 50] = getConfigParameter('mobileNetworkLatency') ?? [];
  const slowest = megabits(Math.min(download, upload));
  if (slowest > good && latency < goodLatency) return 'GOOD';
  return slowest > medium && latency < mediumLatency ? 'MEDIUM' : 'BAD';
}

/** The verdicts on a whole measurement. */
export const useResult = (measurement: Measurement) => ({
  globalResult: rateConnection(measurement),
  latencyResult: rateLatency(measurement.latency),
});

/** From the strongest signal to the weakest. */
const signalQualities = ['EXCELLENT', 'GOOD', 'AVERAGE', 'BAD', 'VERY_BAD'] as const;
export type SignalQuality = (typeof signalQualities)[number];

/** The faintest signal of each quality but the last, in dBm. The newer networks make do with less. */
const olderNetwork = [-70, -85, -100, -110];
const newerNetwork = [-80, -90, -105, -115];

/** Undefined for a signal that isn't known, which 0 stands for. */
export function rateSignal(
  dbm: number,
  generation?: NetworkState['cellularGeneration'],
): SignalQuality | undefined {
  if (!(dbm < 0)) return undefined;
  const bounds = generation === '2g' || generation === '3g' ? olderNetwork : newerNetwork;
  return signalQualities[bounds.filter((faintest) => dbm < faintest).length];
}

export enum MobileNetworkErrorType {
  NONE,
  WIFI,
  MOBILE_NETWORK_OFF,
  GEOLOC,
  NETWORK_SUBSCRIPTION,
  OTHER,
}

/** The first thing that keeps a test from starting, with the name of its page for statistics. */
export function precheck(connection: string, isLocationGranted: boolean, hasConsent: boolean) {
  const { NONE, WIFI, MOBILE_NETWORK_OFF, GEOLOC, NETWORK_SUBSCRIPTION } = MobileNetworkErrorType;
  if (connection === 'wifi') return { error: WIFI, page: 'Erreur_connexion_wifi' };
  if (!isLocationGranted) return { error: GEOLOC, page: 'Erreur_geolocalisation' };
  if (!hasConsent) return { error: NETWORK_SUBSCRIPTION, page: 'Erreur_souscription_reseau' };
  if (connection !== 'cellular') return { error: MOBILE_NETWORK_OFF, page: 'Erreur_aucune_connexion' };
  return { error: NONE, page: 'Presentation' };
}

export const networkPage = (page: string, pageCategorie: string) => ({
  page,
  pageCategorie,
  parcours: 'Gestion_reseau_mobile',
  univers: 'Offre',
});
