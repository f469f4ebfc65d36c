import type { Maybe } from '@/core/types/Answered';
import type { DataCounter } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';
import { isMobile } from '@/core/utils/lineTypes';
import { safeDivision } from '@/core/utils/numbers';
import { formatBytes } from '@/core/utils/quantities';
import { hasLetter } from '@/core/utils/texts';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { limitText, shareOf, totalOf, unlimited } from './allowance';
import { isMainCounter, isMainRoamingCounter } from './counters';
import { t } from './wording.fr';

export type MainData = ReturnType<typeof mainDataOf>;

/** Where a counter holds outside France, and what was used there. */
function abroad(counter: DataCounter | undefined, used: number) {
  const codes = returnNotNullNorUndefinedArray(counter?.zonesGeographiques)
    .map(({ codeZoneGeographique }) => codeZoneGeographique)
    .filter((code) => code !== 'FR');
  const names = codes.map((code) => t(`modules.consumption.geo.${code}`)).filter(hasLetter);
  const quantity = `${formatBytes(used, { decimals: 1 })} ${t('modules.consumption.in')}`;
  return {
    hasRoamingCounter: codes.length > 0,
    roamingBadgeText: names.length > 0 ? `${quantity} ${names.join('/ ')}` : quantity,
    roamingDestinations: names.map((name) => `${name}/`).join(''),
  };
}

const dataCountersOf = (contract: Maybe<Contract>) =>
  returnNotNullNorUndefinedArray(contract?.suiviConsoMobile?.compteursConsoDATA);

/** Whether the line's main gauge has anything to show. */
export function hasMainFigures(contract: Maybe<Contract>): boolean {
  const main = dataCountersOf(contract).find(isMainCounter);
  return !!main && totalOf(main) != null;
}

/** The figures of a line's main gauge. Percentages may go beyond a hundred. */
export function mainDataOf(contract: Maybe<Contract>) {
  const counters = dataCountersOf(contract);
  const main = counters.find(isMainCounter);
  const roaming = counters.find(isMainRoamingCounter);
  const used = main?.quantiteConsommee ?? 0;
  const total = (main && totalOf(main)) ?? 0;
  const roamingConsum = roaming?.quantiteConsommee ?? 0;
  const roamingTotalConsum = (roaming && totalOf(roaming)) || total;
  return {
    id: contract?.id ?? '',
    isMobile: isMobile(contract),
    date: contract?.suiviConsoMobile?.dateReleve ?? '',
    mainTitle: contract?.abonnement?.libelle ?? '',
    mainSubtitle: main?.libelleCompteur ?? '',
    mainIsUnlimited: total === unlimited,
    /** The share that was used in France. */
    mainPercent: shareOf(used - roamingConsum, total),
    mainUsedData: used ? used - roamingConsum : 0,
    /** All that was used, abroad too. */
    mainProgressValue: formatBytes(used, { decimals: 1 }),
    mainProgressPercent: shareOf(used, total),
    mainProgressLimit: `/ ${limitText(total, formatBytes)}`,
    /** A second share of the main ring, where what has no end takes no place. */
    mainRoamingPercent: roaming ? safeDivision(roamingConsum, roamingTotalConsum) * 100 : 0,
    /** The plan counts its data abroad apart. Zones alone don't say so. */
    hasRoamingAllowance: !!roaming,
    roamingConsum,
    roamingTotalConsum,
    roamingDescription: roaming?.libelleCompteur ?? '',
    ...abroad(roaming ?? main, roamingConsum),
  };
}
