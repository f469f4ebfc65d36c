import { isRecord } from '@/core/persistence/readRecord';
import type { Maybe } from '@/core/types/Answered';
import type { CodeAndValue } from '@/core/types/consumption';

import { parameterOf } from '../lookups';
import { DravelleOthersCodes as Code } from './enums';
import type { DravelleCodeCapingDecaping } from './enums';

export type Parameters = Maybe<CodeAndValue[]>;

/** A parameter that is missing and one that is no JSON are both absent. */
function readJson(parameters: Parameters, code: string): unknown {
  try {
    return JSON.parse(parameterOf(parameters, code));
  } catch {
    return undefined;
  }
}

/** Where the main counter holds. */
export function getGeographicalArea(parameters: Parameters): unknown[] | undefined {
  const zones = readJson(parameters, Code.GEO_COUNTER_PRINCIPAL);
  return Array.isArray(zones) ? zones : undefined;
}

export const isSeuilMainCounterReached = (parameters: Parameters): boolean =>
  Boolean(readJson(parameters, Code.LIMIT_COUNTER_PRINCIPAL_REACHED));

export const getBehviourEndEnvelope = (parameters: Parameters): unknown =>
  readJson(parameters, Code.BEHAVIOR_END_DATA);

/** A text or a list of texts: either is asked whether it includes a word. */
export function getTypeEndEnveloppeMainCounter(parameters: Parameters): string | unknown[] {
  const type = readJson(parameters, Code.TYPE_END_DATA_PRINCIPAL);
  return typeof type === 'string' || Array.isArray(type) ? type : [];
}

export const isHfBlocked = (parameters: Parameters): boolean =>
  getBehviourEndEnvelope(parameters) === Code.DATA_HF_FR_EUR_BLOQUE;

/** Data goes on, but slowly. */
export const isHfBridee = (parameters: Parameters): boolean =>
  getBehviourEndEnvelope(parameters) === Code.DATA_HF_FR_EUR_BRIDE;

export function getNbrDecaping(code: DravelleCodeCapingDecaping, parameters: Parameters): number | undefined {
  const count = parameterOf(parameters, code);
  return count ? Number.parseInt(count, 10) : undefined;
}

/** "200 Mo"; "" without a threshold. */
export function getSeuilCaping(code: DravelleCodeCapingDecaping, parameters: Parameters): string {
  const threshold = readJson(parameters, code);
  return isRecord(threshold) ? [threshold.volume, threshold.uniteVolume].join(' ').trim() : '';
}
