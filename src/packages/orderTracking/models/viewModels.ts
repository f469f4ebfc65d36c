/*
 * Turns the return baskets and after-sales notes of an order into models ready to display, with
 * worded statuses, headings and lists of returned elements. Both exported builders follow the same
 * path: headingOf gives the common fields, mapActesAVToViewModel gives the elements, and shown
 * drops what has nothing to list and sorts the rest. Baskets also carry their store and flags for
 * the actions on offer, which are worked out once when the model is built, so a change in the
 * store needs new models. getTrackingId stands apart and reads the raw note.
 */
import type { Maybe } from '@/core/types/Answered';

import {
  ActType,
  BasketActions,
  isOneOf,
  NoteStatus,
  OfferType,
  ReturnBasketStatus,
  ReturnReasonType,
} from '../enums';
import { compareDate, formatDate } from '../formats';
import type { Act, BasketSummary, NoteSummary } from '../types';
import { i18nPrefix, t } from '../wording.fr';
import type { ReturnsBasketStore } from './ReturnsBasketStore';

const { ADRRESS_CHECK, FAILED_DELIVERY, RESHIPPING, RETRACTATION } = ReturnReasonType;

export interface ReturnElementViewModel {
  id: string;
  name: string;
  description: string;
  actTypeLabel: string;
  isMobile: boolean;
  /** What advisers are told; only in baskets. */
  cdc?: ReturnType<typeof adviserIndications>;
}

export interface NoteViewModel {
  id: string;
  titleHeader: string;
  titleBody: string;
  reason: string;
  status: string;
  creationDate: string;
  elements: ReturnElementViewModel[];
}

export interface BasketViewModel extends NoteViewModel {
  returnsBasketStore: ReturnsBasketStore;
  inProgress: boolean;
  hasModifyCTA: boolean;
  hasValidateCTA: boolean;
  hasCancelCTA: boolean;
}

/**
 * Tells the two models apart by the mere presence of the key, so a plain note model must never be
 * given a returnsBasketStore, not even an undefined one.
 */
export const isBasketViewModel = (model: NoteViewModel): model is BasketViewModel =>
  'returnsBasketStore' in model;

/** The wording of a code; "" for one without. */
const wordingOf =
  (keys: Record<string, string>) =>
  (code: Maybe<string>): string => {
    // A missing code is looked up as ''. A code without an entry gives '' instead of reaching t,
    // which lets callers chain their own fallback with ||.
    const key = keys[code ?? ''];
    return key ? t(`${i18nPrefix}.${key}`) : '';
  };

/**
 * A basket in MODIFICATION_EN_COURS gets its wording from here only when there is nothing to
 * validate; otherwise basketViewModel shows the to-validate text instead.
 */
const getBasketStatusDisplay = wordingOf({
  [ReturnBasketStatus.CONTROLE_AV_FINALISE]: 'return-basket.status.processing',
  [ReturnBasketStatus.MODIFIE]: 'return-basket.status.processing',
  [ReturnBasketStatus.MODIFICATION_EN_COURS]: 'return-basket.status.processing',
  [ReturnBasketStatus.ANNULE]: 'return-basket.status.canceled',
  [ReturnBasketStatus.ANNULATION_EN_COURS]: 'return-basket.status.cancelling',
  [ReturnBasketStatus.CONTROLE_AV_ENCOURS]: 'return-basket.status.pending',
  [ReturnBasketStatus.TRAITE]: 'return-basket.status.done',
});

const getNoteStatusDisplay = wordingOf({
  [NoteStatus.CREE]: 'note.status.processing',
  [NoteStatus.ANNULE]: 'note.status.canceled',
  [NoteStatus.TERMINE]: 'note.status.done',
});

const getActTypeDisplay = wordingOf({
  [ActType.RETRACTATION]: 'return-basket.act-type.RETRACTATION',
  [ActType.REPLACEMENT]: 'return-basket.act-type.REPLACEMENT',
});

/**
 * An act type outside the table shows as its own raw code, and a null one as ''. The || matters,
 * because a missing wording is '' and not null.
 */
export const mapActTypeToLabel = (type: Maybe<string>): string => getActTypeDisplay(type) || (type ?? '');

/**
 * The table is rebuilt on each call because one of its keys depends on isMobile. Reasons other
 * than these two give an empty title body.
 */
const getReasonDisplay = (reason: Maybe<string>, isMobile: boolean): string =>
  wordingOf({
    [RESHIPPING]: 'title-reshipping',
    [RETRACTATION]: `title-retractation.${isMobile ? 'mobile' : 'box'}`,
  })(reason);

/**
 * Flattens all acts into one list and keeps only eSIMs and products. An act without such elements
 * adds nothing, and a basket or note left with an empty list is later dropped by shown.
 */
const mapActesAVToViewModel = (acts: Maybe<Act[]>, isMobile: boolean): ReturnElementViewModel[] =>
  (acts ?? []).flatMap(({ elementsRetournes, typeActe }) =>
    (elementsRetournes ?? [])
      .filter(({ elementCommande }) => isOneOf(elementCommande?.type, ['ESIM', OfferType.PRODUCT]))
      .map(({ elementCommande, informationsAV }) => ({
        id: elementCommande?.id ?? '',
        name: elementCommande?.libelleCommercial ?? '',
        description: informationsAV?.description ?? '--',
        actTypeLabel: mapActTypeToLabel(typeActe),
        isMobile,
      })),
  );

/**
 * A missing id reads '--' in the header text but stays '' in the id field. creationDate keeps the
 * raw date, since shown sorts on it.
 */
const headingOf = (id: Maybe<string>, date: Maybe<string>, reason: Maybe<string>, isMobile: boolean) => ({
  id: id ?? '',
  titleHeader: t(`${i18nPrefix}.return-header-title`, { id: id ?? '--', date: formatDate(date) }),
  titleBody: getReasonDisplay(reason, isMobile),
  reason: reason ?? '',
  creationDate: date ?? '',
});

/**
 * The address key is left out altogether when the address is empty. For a basket in progress,
 * FAILED_DELIVERY turns on all four flags, RETRACTATION gives refund and reship only, and
 * RESHIPPING gives only the address change. Once the basket is no longer in progress, just the
 * client choice mention can remain.
 */
const adviserIndications = (address: string, reason: Maybe<string>, inProgress: boolean) => ({
  ...(address && { address }),
  shouldShowRefundAction: inProgress && reason !== RESHIPPING,
  shouldShowReshipAction: inProgress && isOneOf(reason, [FAILED_DELIVERY, RETRACTATION]),
  shouldShowClientChoiceMention: reason === FAILED_DELIVERY,
  canModifyAddress: inProgress && isOneOf(reason, [FAILED_DELIVERY, RESHIPPING]),
});

/** Those with something to show, the newest first. */
const shown = <Model extends NoteViewModel>(models: Model[]): Model[] =>
  models
    .filter(({ reason, elements }) => reason !== ADRRESS_CHECK && elements.length > 0)
    .sort((a, b) => compareDate(b.creationDate, a.creationDate));

/** Each basket has one store, which knows what was sent. */
type StoreOf = (summary: BasketSummary) => ReturnsBasketStore;

function basketViewModel(summary: BasketSummary, isMobile: boolean, storeOf: StoreOf): BasketViewModel {
  const data = summary.consulterPanierRetours ?? {};
  const store = storeOf(summary);
  const inProgress = data.statut === ReturnBasketStatus.MODIFICATION_EN_COURS;
  // hasAction is handed over as a bare function, so it has to work without being called on the
  // store.
  const hasValidateCTA =
    inProgress && [BasketActions.FINALIZE_MODIFICATION, BasketActions.REVOKE].some(store.hasAction);
  // Built once per basket: each of its elements points to this same object.
  const cdc = adviserIndications(store.getCurrentDeliveryAddress(), data.motifCreation, inProgress);
  return {
    ...headingOf(summary.id, summary.dateCreation, data.motifCreation, isMobile),
    // Nothing happens to it before the customer validates it.
    status: hasValidateCTA
      ? t(`${i18nPrefix}.return-basket.status.to-validate`)
      : getBasketStatusDisplay(data.statut),
    elements: mapActesAVToViewModel(data.actesAV, isMobile).map((element) => ({ ...element, cdc })),
    returnsBasketStore: store,
    inProgress,
    hasModifyCTA: !!summary.autorisationModification,
    hasValidateCTA,
    hasCancelCTA: store.hasCancelAction,
  };
}

/**
 * Finished baskets are removed first, so no store is requested for them. A summary without basket
 * data passes that filter but ends up with no elements, and shown removes it. The failed-delivery
 * filter has to come after the mapping because it reads inProgress and reason from the model.
 */
export const getBasketViewModel = (
  summaries: BasketSummary[],
  isCdc: boolean,
  isMobile: boolean,
  storeOf: StoreOf,
): BasketViewModel[] =>
  shown(
    summaries
      .filter(({ consulterPanierRetours: basket }) => basket?.statut !== ReturnBasketStatus.TRAITE)
      .map((summary) => basketViewModel(summary, isMobile, storeOf))
      // A failed delivery is the advisers' to settle.
      .filter(({ inProgress, reason }) => isCdc || !inProgress || reason !== FAILED_DELIVERY),
  );

/**
 * The date comes from the summary and the rest from the note inside it. A summary without a note
 * yields no elements and so disappears in shown.
 */
export const getNoteViewModel = (summaries: NoteSummary[], isMobile = false): NoteViewModel[] =>
  shown(
    summaries.map(({ dateCreation, consulterFicheApresVente: note }) => ({
      ...headingOf(note?.id, dateCreation, note?.motif, isMobile),
      status: getNoteStatusDisplay(note?.statut),
      elements: mapActesAVToViewModel(note?.actesAV, isMobile),
    })),
  );

/** The logistics request that follows the parcel of a note: what is sent again, or what is sent back. */
export function getTrackingId({ motif, consulterFicheApresVente: note }: NoteSummary): string | undefined {
  // Only the first delivery act counts, even if the note holds several.
  const delivery = note?.actesAV?.find(({ typeActe }) => typeActe === ActType.DELIVERY);
  const parcels: Record<string, Act['elementsCrees']> = {
    [RESHIPPING]: delivery?.elementsRemplacants,
    [RETRACTATION]: delivery?.elementsCrees,
  };
  // A reason other than the two above finds no parcel, and the result is undefined.
  const requests = parcels[motif ?? '']?.flatMap(
    ({ elementCommande }) => elementCommande?.demandesLogistiques ?? [],
  );
  // Requests that have no id yet are passed over, so the first usable id wins across all the
  // elements.
  return requests?.find(({ id }) => id)?.id ?? undefined;
}
