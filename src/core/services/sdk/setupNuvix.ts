import type { KaleonLogger } from '@/core/logger/kaleon/KaleonLogger';
import { networkQuality } from '@/platform/networkQuality';

/** Lets the network-quality SDK measure as far as the customer agrees. May be called at every change. */
export async function setupNuvix(
  hasConsent: boolean,
  logger: Pick<KaleonLogger, 'logToKaleon'>,
): Promise<void> {
  const { error } = await (hasConsent ? networkQuality.start() : networkQuality.stop());
  if (error) logger.logToKaleon('NuvixModule Error', { erreur: new Error(error) });
}
