import type { Maybe } from '@/core/types/Answered';
import type { DataCounter } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';
import { isMobile } from '@/core/utils/lineTypes';
import { safeDivision } from '@/core/utils/numbers';
import { formatBytes } from '@/core/utils/quantities';
import { hasLetter } from '@/core/utils/texts';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { TypeBlocage } from '../enums';
import { isMainCounter, isMainRoamingCounter } from './counters';
import { t } from './wording.fr';

export type MainData = ReturnType<typeof mainDataOf>;

const isUnlimited = (counter?: DataCounter) =>
  counter?.typeBlocage === TypeBlocage.UNLIMITED ||
  (counter?.typeBlocage === TypeBlocage.UNLIMITED_SHOWN && counter.quantiteTotale === -1);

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

/** The figures of a line's main gauge. Percentages may go beyond a hundred. */
export function mainDataOf(contract: Maybe<Contract>) {
  const counters = returnNotNullNorUndefinedArray(contract?.suiviConsoMobile?.compteursConsoDATA);
  const main = counters.find(isMainCounter);
  const roaming = counters.find(isMainRoamingCounter);
  const mainIsUnlimited = isUnlimited(main);
  const used = main?.quantiteConsommee ?? 0;
  const total = main?.quantiteTotale ?? 0;
  const roamingConsum = roaming?.quantiteConsommee ?? 0;
  const roamingTotalConsum = roaming?.quantiteTotale || total;
  return {
    id: contract?.id ?? '',
    isMobile: isMobile(contract),
    date: contract?.suiviConsoMobile?.dateReleve ?? '',
    mainTitle: contract?.abonnement?.libelle ?? '',
    mainSubtitle: main?.libelleCompteur ?? '',
    mainIsUnlimited,
    /** The share that was used in France. */
    mainPercent: mainIsUnlimited ? 100 : safeDivision(used - roamingConsum, total) * 100,
    mainUsedData: used ? used - roamingConsum : 0,
    /** All that was used, abroad too. */
    mainProgressValue: formatBytes(used, { decimals: 1 }),
    mainProgressLimit: `/ ${mainIsUnlimited ? t('modules.consumption.unlimited') : formatBytes(total)}`,
    mainRoamingPercent: roaming ? safeDivision(roamingConsum, roamingTotalConsum) * 100 : 0,
    /** The plan counts its data abroad apart. Zones alone don't say so. */
    hasRoamingAllowance: !!roaming,
    roamingConsum,
    roamingTotalConsum,
    roamingDescription: roaming?.libelleCompteur ?? '',
    ...abroad(roaming ?? main, roamingConsum),
  };
}
