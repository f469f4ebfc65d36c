import type { Maybe } from '@/core/types/Answered';
import type { VoiceCounter } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { shareOf, totalOf, unlimited } from './allowance';
import { isMainVoiceCounter } from './counters';

/** The seconds that were carried over from the period before; they count only while some of them are left. */
export function carriedOver({ quantiteTotaleReport: total, quantiteConsommeeReport: used }: VoiceCounter) {
  return total != null && total > 0 && used != null && used < total ? { total, used } : { total: 0, used: 0 };
}

/** The figures of a line's gauge of calls, in seconds; null when they aren't known. */
export function mainVoiceOf(contract: Maybe<Contract>) {
  const counters = returnNotNullNorUndefinedArray(contract?.suiviConsoMobile?.compteursConsoVOIX);
  const voiceCounter = counters.find(isMainVoiceCounter);
  const total = voiceCounter && totalOf(voiceCounter);
  if (total == null || voiceCounter?.quantiteConsommee == null) return null;

  const carried = carriedOver(voiceCounter);
  const sumQuantityTotal = total + carried.total;
  const sumQuantityConsumed = voiceCounter.quantiteConsommee + carried.used;
  return {
    title: contract?.abonnement?.libelle ?? '',
    subtitle: voiceCounter.libelleCompteur ?? '',
    isUnlimited: total === unlimited,
    mainPercent: total ? shareOf(sumQuantityConsumed, sumQuantityTotal) : 0,
    sumQuantityConsumed,
    sumQuantityTotal,
    voiceCounter,
  };
}
