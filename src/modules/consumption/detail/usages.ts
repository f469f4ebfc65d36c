import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { format } from '@/core/utils/money';

import type { UsageProperty } from '../types';
import { t } from './wording.fr';

type Properties = Maybe<UsageProperty[]>;
type ByUsageType<Value> = Partial<Record<string, Value>>;

const valueOf = (properties: Properties, name: string | undefined) =>
  (name && properties?.find((property) => property?.nom === name)?.valeur) || '';

const titles: ByUsageType<string> = {
  AutreUsageHF: 'libelleLibre',
  UsageVoixHF: 'appeleCompose',
  UsageSmsHF: 'appeleCompose',
  UsageMmsHF: 'appeleCompose',
  UsageDATAHF: 'quantiteValoriseeVolume',
};

/** What a usage is known by: the number that was called, the volume, or the service's own words. */
export const findTitle = (typeUsage: Maybe<string>, properties: Properties): string =>
  valueOf(properties, titles[typeUsage ?? '']);

export const findCountry = (properties: Properties): string => valueOf(properties, 'paysVisite');

const ofData = ['heureAppel', 'quantiteValoriseeVolume'];
const ofCall = ['heureAppel', 'appeleCompose'];
const countries = ['paysVisite', 'paysNumeroAppele'];

/** The properties worth showing, of the operator's own services and of those of others. */
const ownProperties: ByUsageType<string[]> = {
  UsageVoixHF: [...ofCall, 'quantiteValoriseeHeure', ...countries],
  UsageSmsHF: [...ofCall, 'quantiteValoriseeHeure', ...countries],
  UsageMmsHF: [...ofCall, ...countries],
  UsageDATAHF: ofData,
};
const othersProperties: ByUsageType<string[]> = {
  AutreUsageHF: ['heureAppel', 'libelleLibre'],
  UsageVoixHF: ofCall,
  UsageSmsHF: ofCall,
  UsageMmsHF: ofCall,
  UsageDATAHF: ofData,
};

const priceText = (euros: number) =>
  t('modules.consumption.€', { price: String(euros), inFrench: format(euros) });

/** The rows that tell of one usage: its date, its properties in the gateway's order, its price if it is known. */
export function sortYourService(
  isYourService: boolean,
  date: Maybe<string>,
  euros: number | undefined,
  typeUsage: Maybe<string>,
  properties: Properties,
): UsageProperty[] {
  const wanted = (isYourService ? ownProperties : othersProperties)[typeUsage ?? ''] ?? [];
  const kept = (properties ?? []).filter((property) => wanted.includes(property?.nom ?? ''));
  return [
    { nom: t('modules.consumption.date:'), type: 'string', valeur: formatDate(date, { format: DATE }) },
    ...kept.map((property) => ({ ...property, nom: `${t(property.nom ?? '')}:` })),
    ...(euros === undefined
      ? []
      : [{ nom: t('modules.consumption.TTCPrice'), type: 'string', valeur: priceText(euros) }]),
  ];
}
