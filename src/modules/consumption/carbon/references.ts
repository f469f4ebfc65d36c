import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { getTypeLine } from '@/core/utils/lineTypes';

import { CarbonImpactCode } from '../enums';
import type { CarbonValue } from '../types';

type Values = Maybe<CarbonValue[]>;

const averages: Record<LineKind, CarbonImpactCode | null> = {
  [TypeLine.KUBO4G]: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_BOX4G,
  [TypeLine.KUBO5G]: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_BOX5G,
  [TypeLine.MOBILE]: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_MOBILE,
  [TypeLine.CLE4G]: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_GALET,
  [TypeLine.CLE5G]: null,
  [TypeLine.FIXE]: null,
  [TypeLine.MOBILE_DATA_FIXE]: null,
  [TypeLine.NONE]: null,
};

const valueOf = (key: string, values: Values) => values?.find((value) => value?.cle === key)?.valeur ?? null;

export const getReferencesFromKey = (key: CarbonImpactCode, values: Values): string | undefined =>
  valueOf(key, values)?.toString();

/** What a customer with a line of this kind emits in a month, where that is known. */
export function getReferenceData(contract: Maybe<Contract>, references: Values): number | string | null {
  const key = averages[getTypeLine(contract)];
  return key ? valueOf(key, references) : null;
}

/** A half goes up. */
export const roundToNearest = (value: number): number => Math.round(value);

/** Not rounded, but rid of what binary fractions add: 1000 times 0.0041 is 4.1000000000000005. */
export const convertKMtoMeter = (kilometres: number): string =>
  String(Number((kilometres * 1000).toPrecision(12)));

/** How far a car drives for the same footprint: "250 m", "13 km". */
export function getDistanceInKmOrInM(converters: Values): string | null {
  const kilometres = Number(valueOf(CarbonImpactCode.CAR_DISTANCE, converters) ?? NaN);
  if (Number.isNaN(kilometres)) return null;
  return kilometres < 1 ? `${convertKMtoMeter(kilometres)} m` : `${roundToNearest(kilometres)} km`;
}
