import { amountOf, hasFailedField, hasFailedIn } from '@/core/gateway/failedItems';
import { hasLosses } from '@/core/gateway/hasLosses';
import type { Maybe } from '@/core/types/Answered';
import type { BoxCounter, CodeAndValue } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';
import { isKubo } from '@/core/utils/lineTypes';

import type { OverrunDetail, OverrunSection } from './types';

// After a partial failure, the gateway's lists hold nulls.

const section = (code: string) => (detail: Maybe<OverrunDetail>) =>
  detail?.sections?.find((candidate) => candidate?.codeSection === code);

/** The sections of what was charged outside the plan. */
export const getYourCom = section('0');
export const getYourService = section('1');
export const getOtherService = section('2');

/** Without a section nothing was charged; undefined stands for one that failed. */
export const costOfSection = (charged: Maybe<OverrunSection>): number | undefined =>
  charged === undefined ? undefined : amountOf(charged, 'montantTotalSectionTTC');

const boxCounter = (type: string) => (counters: Maybe<BoxCounter[]>) =>
  counters?.find((candidate) => candidate?.typeConsoFixe === type);

/** The counters of a home box. */
export const getVOD = boxCounter('VOD');
export const getMicroPayment = boxCounter('MICRO_PAIEMENT');
export const getVOIP = boxCounter('VOIP');

/** A box may have counters that failed. */
export const hasLostCounters = (line: Maybe<Contract>): boolean =>
  hasFailedIn(line, 'suiviConsoFixe', 'compteursConso');

/** The same for a phone, whose main gauge is one of them. */
export const hasLostDataCounters = (line: Maybe<Contract>): boolean =>
  hasFailedIn(line, 'suiviConsoMobile', 'compteursConsoDATA');

/** These have a notice of their own, or owe none. */
const withoutNotice = ['compteursConsoVOIX', 'impactCarbone'];

/** Some of what a line has used, or of its cost, failed. A box misses no figures of a phone, and a phone none of a box. */
export function hasLostFigures(line: Maybe<Contract>): boolean {
  const section = isKubo(line) ? 'suiviConsoFixe' : 'suiviConsoMobile';
  return hasFailedField(line, section) || hasLosses(line?.[section], withoutNotice);
}

/** What a counter of a box has cost, or nothing without it; undefined when that failed. */
export const costOf = (line: Maybe<Contract>, counter: Maybe<BoxCounter>): number | undefined =>
  !counter && hasLostCounters(line) ? undefined : amountOf(counter, 'montantTotalTTC');

/** What a notice's parameter says; "" without it. */
export const parameterOf = (parameters: Maybe<CodeAndValue[]>, code: string): string =>
  parameters?.find((candidate) => candidate?.code === code)?.valeur ?? '';
