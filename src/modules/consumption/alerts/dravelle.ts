import type { UriKey } from '@/core/config/tables/uri';
import type { Maybe } from '@/core/types/Answered';
import type { ConsumptionNotices } from '@/core/types/consumption';

import type { Eligibilities, Eligibility } from '../types';
import type { DravelleNotification } from './DravelleNotification';
import {
  DravelleCode,
  DravelleCodeCapingDecaping as Caping,
  DravellePageVarianteEnum as Variant,
} from './enums';
import {
  getGeographicalArea,
  getNbrDecaping,
  getSeuilCaping,
  getTypeEndEnveloppeMainCounter,
  isHfBlocked,
  isHfBridee,
  isSeuilMainCounterReached,
} from './parameters';
import type { Parameters } from './parameters';
import { inProgress, reached, reachedForGood } from './zoneCases';
import type { Texts, ZoneCase, ZoneCases } from './zoneCases';
import { t } from './wording.fr';

type Item = NonNullable<ConsumptionNotices['items']>[number];
type ProfileChange = Eligibilities['eligibiliteChangementProfilData'];
type Message = Pick<DravelleNotification, 'title' | 'description' | 'pageVariantParam'>;

/** What the customer may do on the line. */
interface Rights {
  unblockNearby: boolean;
  unblockFarAway: boolean;
  changeProfile: boolean;
}

interface Alert {
  message: Message | null;
  button: { uriKey: UriKey; label: string | null } | null;
}

const text = (name: string, seuil = '') => t(`modules.consumption.dravelle.dravelle${name}`, { seuil });

const say = ([title, description]: Texts, pageVariantParam: Variant, seuil: string): Message => ({
  title: text(title),
  description: text(description, seuil),
  pageVariantParam,
});

/** The threshold that holds now: the first one until data was unblocked once. */
const hasDecaping = (count: Caping, first: Caping, next: Caping) => (parameters: Parameters) =>
  getSeuilCaping(getNbrDecaping(count, parameters) === 0 ? first : next, parameters);

const nearbyThreshold = hasDecaping(
  Caping.NUMBER_OVERCAPING_FR_EUR_DONE,
  Caping.LIMIT_FIRST_CAPING_FR,
  Caping.LIMIT_NEXT_CAPING_FR,
);
const farThreshold = hasDecaping(
  Caping.NUMBER_OVERCAPING_OTHER_WORLD_DONE,
  Caping.LIMIT_FIRST_CAPING_OTHER_WORLD,
  Caping.LIMIT_NEXT_CAPING_OTHER_WORLD,
);

const hasRoaming = (parameters: Parameters) => (getGeographicalArea(parameters)?.length ?? 0) > 1;
const hasOnlyFrData = (parameters: Parameters) => getGeographicalArea(parameters)?.join() === 'FR';
const isLastUnblocking = ({ messages }: Item) =>
  !!messages?.some((message) => message?.code === 'MAX_DECAPING');

function caseOf(cases: ZoneCases, parameters: Parameters): ZoneCase | undefined {
  const isUsedUp = isSeuilMainCounterReached(parameters);
  if (hasRoaming(parameters)) return isUsedUp ? cases.mixedUsedUp : cases.mixed;
  if (!hasOnlyFrData(parameters) || !isUsedUp) return undefined;
  const end = getTypeEndEnveloppeMainCounter(parameters);
  if (end.includes('ILLIMITE')) return cases.franceUnlimited;
  return end.includes('HORS_FORFAIT') ? undefined : cases.france;
}

function blockOrBride({ blocked, throttled }: ZoneCase, parameters: Parameters): Texts | undefined {
  if (isHfBlocked(parameters)) return blocked;
  return isHfBridee(parameters) ? throttled : undefined;
}

/** What there is to say about France and Europe. The operator silences a case by emptying its title. */
function dravelleTemplate(cases: ZoneCases, parameters: Parameters): Message | null {
  const found = caseOf(cases, parameters);
  const texts = found && blockOrBride(found, parameters);
  const message = texts && say(texts, found.variant, nearbyThreshold(parameters));
  return message?.title ? message : null;
}

const dataOverrunFrEur = ({ parametres }: Item, { changeProfile }: Rights): Alert => ({
  message: dravelleTemplate(inProgress, parametres),
  button: changeProfile ? { uriKey: 'dravelleHandleConsu', label: text('ButtonLabelHf') } : null,
});

function limitDataFrEurReached(item: Item, { unblockNearby }: Rights): Alert {
  const isLast = isLastUnblocking(item);
  const label = text(hasRoaming(item.parametres) ? 'ButtonLabelSeuilAtteint' : 'ButtonLabelHf');
  return {
    message: dravelleTemplate(isLast ? reachedForGood : reached, item.parametres),
    button: unblockNearby ? { uriKey: 'dravelleFr', label: isLast ? null : label } : null,
  };
}

const overrunDataRestWorldDataInProgress = ({ parametres }: Item): Alert => ({
  message: say(
    ['BandeauLabelRdmEncours', 'BandeauLabelRdmEncoursMsg'],
    Variant.OFFER_OTHER_WORLD_IN_PROGRESS,
    farThreshold(parametres),
  ),
  button: null,
});

function limitDataRestWorldReached(item: Item, { unblockFarAway }: Rights): Alert {
  const texts: Texts = isLastUnblocking(item)
    ? ['BandeauLabelRdmSeuilAtteint', 'BandeauLabelRdmSeuilAtteintMsg']
    : ['BandeauLabelRdmSeuil', 'BandeauDescRdmSeuil'];
  return {
    message: say(texts, Variant.OFFER_OTHER_WORLD_REACHED, farThreshold(item.parametres)),
    button: unblockFarAway ? { uriKey: 'dravelleRestWorld', label: text('ButtonLabelSeuilAtteint') } : null,
  };
}

const rules = new Map<Maybe<string>, (item: Item, rights: Rights) => Alert>([
  [DravelleCode.DATA_OVERRUN_FR_EUR_IN_PROGRESS, dataOverrunFrEur],
  [DravelleCode.LIMIT_DATA_OVERRUN_FR_EUR_REACHED, limitDataFrEurReached],
  [DravelleCode.DATA_OVERRUN_OTHER_WORLD_IN_PROGRESS, overrunDataRestWorldDataInProgress],
  [DravelleCode.LIMIT_DATA_OTHER_WORLD_REACHED, limitDataRestWorldReached],
]);

export const getEligibiliteChangementProfilData = (profileChange: ProfileChange): boolean =>
  !!profileChange?.items?.some((item) => item?.statut);

/** The alert that one notice gives, if any. */
export function getDravelleNotification(
  currentContractId: string,
  item: Item,
  statutFrEur: Eligibility['statut'],
  statutRestWorld: Eligibility['statut'],
  profileChange: ProfileChange,
): DravelleNotification | null {
  const rule = rules.get(item.code);
  if (!rule || !item.parametres) return null;
  const { message, button } = rule(item, {
    unblockNearby: !!statutFrEur,
    unblockFarAway: !!statutRestWorld,
    changeProfile: getEligibiliteChangementProfilData(profileChange),
  });
  return (
    message && {
      ...message,
      isCtaToLoad: !!button,
      titleCta: button?.label ?? null,
      useWebviewParams: button && { uriKey: button.uriKey, uriParams: { currentContractId } },
    }
  );
}

export const getListAlertDravelle = (items: Maybe<Item[]>): Item[] | null =>
  items?.length ? items.filter((item) => item?.code && item.code !== String(DravelleCode.UNKNOWN)) : null;

/** A line's one alert about data outside the plan. The last notice decides, also when it gives none. */
export function loadAlertDravelle(
  contractId: Maybe<string>,
  notices: Maybe<ConsumptionNotices>,
  frEur: Maybe<Eligibility>,
  restWorld: Maybe<Eligibility>,
  profileChange: ProfileChange,
): DravelleNotification | null {
  const last = getListAlertDravelle(notices?.items)?.at(-1);
  if (!contractId || !last || !frEur || !restWorld) return null;
  return getDravelleNotification(contractId, last, frEur.statut, restWorld.statut, profileChange);
}
