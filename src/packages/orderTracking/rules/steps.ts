/*
 * Builds the timeline of one path of an order. getOfferSteps sorts and filters the steps,
 * mapOfferStep hands each to the function for its kind, and the transfer of the number is added at
 * the end. Those functions prepare the fields common to all statuses, then byStatus lays the ones
 * of the current status over them. Nothing is kept between calls.
 */
import sortBy from 'lodash/sortBy';

import type { Maybe } from '@/core/types/Answered';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalize } from '@/core/utils/texts';
import { IconName } from '@/design/icons/iconNames';

import { OfferStepName, OfferStepStatus, PortabilityStatus } from '../enums';
import { displayIfHasDate } from '../formats';
import type { Path, Step } from '../types';
import { t } from '../wording.fr';
import { isMobileOffer } from './offers';

/** One entry of a timeline. With neither `done` nor `active`, it is pending. */
export interface OfferStepViewModel {
  /**
   * The position in the finished timeline, counted from 0, so it is known only once all entries
   * are gathered.
   */
  key: number;
  type: string;
  title: string;
  iconName: IconName;
  description?: string;
  subDescription?: string;
  linkDescription?: string;
  link?: Maybe<string>;
  /** It goes before `link`. */
  navigate?: { screenName: string };
  done?: boolean;
  active?: boolean;
}

type Entry = Omit<OfferStepViewModel, 'key'>;

const { A_VENIR, EN_COURS, ANNULE, TERMINE } = OfferStepStatus;
const prefix = 'data.stores.OrdersStore';

/**
 * A missing or unlisted status leaves the entry as it is, because spreading undefined adds
 * nothing. Listed fields replace those of the entry.
 */
const byStatus = (entry: Entry, status: Maybe<string>, changes: Record<string, Partial<Entry>>): Entry => ({
  ...entry,
  ...changes[status ?? ''],
});

/**
 * Looks at the first parcel of the first shipment only; a gap anywhere on the way gives undefined.
 */
const parcelOf = ({ livraison }: Path) => livraison?.consulterDemandeLogistique?.expeditions?.[0]?.colis?.[0];

export function handlePreparation({
  step,
  offer,
  isMobile,
}: {
  step: Step;
  offer: Path;
  isMobile: boolean;
}): Entry {
  const key = `${prefix}.handlePreparation`;
  // The sending date of a mobile offer is on its parcel, that of other offers in the follow-up of
  // the activation.
  const sentAt = isMobile
    ? parcelOf(offer)?.dateExpedition
    : offer.suivreActivation?.infosSuiviCommande?.dateEnvoiColis;
  const entry = {
    type: OfferStepName.PREPARATION,
    title: t(`${key}.title`),
    iconName: IconName.PACKAGE_PREPARATION,
  };
  // A_VENIR has no case here, so such a step shows its title alone and stays pending.
  return byStatus(entry, step.statut, {
    [ANNULE]: { description: displayIfHasDate(`${key}.cancelAt`, step.dateChangementEtape) },
    [TERMINE]: { description: displayIfHasDate(`${key}.deliveryAt`, sentAt), done: true },
    [EN_COURS]: { description: t(`${key}.inProgress`), active: true },
  });
}

export function handleAppointment(
  { statut, dateChangementEtape: date }: Step,
  activationDate: string,
): Entry {
  const key = `${prefix}.handleAppointment`;
  const entry = {
    type: OfferStepName.PRISE_DE_RENDEZ_VOUS,
    title: t(`${key}.installAppointment`),
    iconName: IconName.CALENDAR_CLOCK_CIRCLE,
  };
  // Returns before the link is added, so a cancelled appointment doesn't lead to the appointment
  // screen.
  if (statut === ANNULE) return { ...entry, description: displayIfHasDate(`${key}.cancelAt`, date) };
  const link = {
    linkDescription: t(`${key}.seeMoreAppointment`),
    navigate: { screenName: 'InstallAppointment' },
  };
  // The date of an appointment to come is shown as received, unlike the others, which go through
  // the wording.
  return byStatus({ ...entry, ...link }, statut, {
    [A_VENIR]: { description: activationDate },
    [EN_COURS]: { description: t(`${key}.inProgress`), active: true },
    [TERMINE]: { description: displayIfHasDate(`${key}.doneAt`, date), done: true },
  });
}

export function handleActivation({ statut, dateChangementEtape: date }: Step): Entry {
  const key = `${prefix}.handleActivation`;
  const entry = { type: OfferStepName.ACTIVATION, title: t(`${key}.title`), iconName: IconName.CHECK_CIRCLE };
  // A step in progress is marked active without any description.
  return byStatus(entry, statut, {
    [ANNULE]: { description: displayIfHasDate(`${key}.cancelAt`, date) },
    [A_VENIR]: { description: displayIfHasDate(`${key}.scheduleAt`, date) },
    [EN_COURS]: { active: true },
    [TERMINE]: { description: displayIfHasDate(`${key}.doneAt`, date), done: true },
  });
}

export function handleDelivery({ step, offer }: { step: Step; offer: Path }): Entry {
  const key = `${prefix}.handleDelivery`;
  const entry = { type: OfferStepName.EXPEDITION, title: t(`${key}.title`), iconName: IconName.TRUCK };
  // Must precede the tracking fields: a parcel still to be sent offers no link to follow it.
  if (step.statut === A_VENIR) return entry;
  const parcel = parcelOf(offer);
  const number = parcel?.identifiantColisTransporteur;
  const tracking = {
    linkDescription: t(`${key}.followPackage`),
    link: parcel?.urlSuiviTransporteur,
    subDescription: number ? t(`${key}.trackingNumber`, { number }) : '',
  };
  // The cancellation is dated by the step, the delivery by the parcel's handover to the customer.
  // Tracking stays visible in each of these statuses.
  return byStatus({ ...entry, ...tracking }, step.statut, {
    [ANNULE]: { description: displayIfHasDate(`${key}.cancelAt`, step.dateChangementEtape) },
    [TERMINE]: { description: displayIfHasDate(`${key}.deliveryAt`, parcel?.dateRemiseClient), done: true },
    [EN_COURS]: { description: t(`${key}.inProgress`), active: true },
  });
}

export function handlePortability(date: string, status: string, number: string): Entry {
  const key = `${prefix}.handlePortability`;
  // Non-breaking spaces keep the number from being split over two lines.
  const values = { numPorta: nationalizeAndSpace(number).replaceAll(' ', '\u00a0') };
  const entry = {
    type: OfferStepName.PORTABILITY,
    title: t(`${key}.title`, values),
    iconName: IconName.MOBILE_UP_DOWN,
  };
  // Also the base of underWay: both show the same text, and only the active flag tells them apart.
  const scheduled = { description: t(`${key}.scheduleAt`, values) };
  const underWay = { ...scheduled, active: true };
  // A finished transfer without a date falls back to the wording that names the number. An empty
  // status matches no case and leaves just the title.
  return byStatus(entry, status, {
    [PortabilityStatus.ANNULATION_CLIENT_OK]: { description: t(`${key}.cancelAt`) },
    [PortabilityStatus.DDE_ELIGIBILITE_EN_COURS]: scheduled,
    [PortabilityStatus.ELIGIBILITE_OK_PROV]: scheduled,
    [PortabilityStatus.ELIGIBILITE_DEFINITIVE]: underWay,
    [PortabilityStatus.PORTABILITE_EN_COURS]: underWay,
    [PortabilityStatus.PORTABILITE_PRISE_EN_COMPTE]: underWay,
    [PortabilityStatus.PORTABILITE_FINALISEE]: {
      description: displayIfHasDate(`${key}.doneAt`, date) || t(`${key}.doneFor`, values),
      done: true,
    },
  });
}

/**
 * Also removes steps without a name, which mapOfferStep would otherwise show with an empty title.
 */
export const filterValidation = ({ etape }: Step): boolean => !!etape && etape !== OfferStepName.VALIDATION;

export function mapOfferStep(step: Step, offer: Path): Entry {
  switch (step.etape) {
    case OfferStepName.PREPARATION:
      return handlePreparation({ step, offer, isMobile: isMobileOffer(offer) });
    case OfferStepName.PRISE_DE_RENDEZ_VOUS:
      return handleAppointment(step, offer.suivreActivation?.rendezVous?.date ?? '');
    case OfferStepName.ACTIVATION:
      return handleActivation(step);
    case OfferStepName.EXPEDITION:
      return handleDelivery({ step, offer });
    // A step with no function of its own still appears, under its code: CONTROLE_DU_DOSSIER
    // becomes "CONTROLE DU DOSSIER". It gets neither status nor date.
    default:
      return {
        type: OfferStepName.UNKNOWN,
        title: capitalize(step.etape ?? '').replaceAll('_', ' '),
        iconName: IconName.CHECK_CIRCLE,
      };
  }
}

/**
 * What consulterPortabilite says goes before the request's own fields. With || an empty string
 * falls back too, not just null. No request gives an empty array, which adds nothing when spread.
 */
function portabilityEntries({ demandePortabilite: request }: Path): Entry[] {
  if (!request) return [];
  const current = request.consulterPortabilite;
  const date = current?.datePortage || request.datePortage || '';
  const number = current?.msisdnPorte?.msisdn || request.msisdnPorte || '';
  return [handlePortability(date, current?.statutActionPortage ?? '', number)];
}

/** The path's steps in the back end's order, then the transfer of the number. */
export function getOfferSteps(offer: Path): OfferStepViewModel[] {
  // A step without indice counts as 0. sortBy accepts a missing list and keeps the given order
  // among equal values.
  const steps = sortBy(offer.etapesParcours, ({ indice }) => indice ?? 0).filter(filterValidation);
  const entries = [...steps.map((step) => mapOfferStep(step, offer)), ...portabilityEntries(offer)];
  // Numbering comes after filtering and joining, so the keys have no gaps and the transfer gets
  // the last one.
  return entries.map((entry, key) => ({ ...entry, key }));
}
