import { getNotificationPrioritization } from '@/core/config/appConfig';
import type { NotificationItem, NotificationState } from '@/core/types/notification';
import type { Maybe } from '@/core/types/Answered';
import { isDateBetween, readDate } from '@/core/utils/dates';

type Kind = Pick<NotificationItem, 'keyWording'>;

/** The notices that the application itself adds. Each is known by its kind. */
export const contactDetailsNotice = 'alerte_maj_coordonnees';
export const favouriteShopNotice = 'alerte_magasin_favori';
export const mobileNetworkNotice = 'alerte_reseau_mobile';

export const ownNotices = [contactDetailsNotice, favouriteShopNotice, mobileNetworkNotice];

export const unpaidNotice = 'alerte_impayes_detail';

/** A technician on the way: what was true a few minutes ago may not be any more. */
const technicianVisits = [
  'alerte_uberisation_default',
  'alerte_uberisation_delayed',
  'alerte_uberisation_notation',
];

export const isTechnicianVisit = ({ keyWording }: Kind) => technicianVisits.includes(keyWording);

export const isUberizationNotification = ({ keyWording }: Kind) => keyWording.includes('uberisation');

export const isOfferBrindelNotification = ({ keyWording }: Kind) =>
  keyWording.includes('alerte_ENRICHISSEMENT_BRINDEL');

export const isRepricingOfferNotificationMobile = ({ keyWording }: Kind) =>
  /alerte_ENRICHISSEMENT_(AVANT|APRES)_MIG_MOBILE/.test(keyWording);

export const isRepricingOfferNotificationFixe = ({ keyWording }: Kind) =>
  /alerte_ENRICHISSEMENT_(AVANT|APRES)_MIG_FIXE/.test(keyWording);

export const isRestitutionNotificationFixe = ({ keyWording }: Kind) =>
  keyWording.includes('alerte_Restitution_Equipement_Kubo');

/** Puts the most pressing kinds first. Kinds that the configuration doesn't know come before all others. */
export function sortNotifications(items: NotificationItem[]): NotificationItem[] {
  const order = getNotificationPrioritization();
  return items.sort((a, b) =>
    a.keyWording && b.keyWording ? order.indexOf(a.keyWording) - order.indexOf(b.keyWording) : 0,
  );
}

/** Of a notice that the person has not seen yet. */
export const unseen: NotificationState = { read: false, deleted: false, new: true, persist: false };

/**
 * Whether now lies outside the time in which a notice shows. With a disappearance ahead of the appearance, it
 * shows until the one and again from the other on.
 */
export function shouldNotificationBeDeleted(
  appearance?: Maybe<string>,
  disappearance?: Maybe<string>,
): boolean {
  const isOneStay =
    appearance && disappearance && readDate(appearance).getTime() < readDate(disappearance).getTime();
  return isOneStay ? !isDateBetween(appearance, disappearance) : isDateBetween(disappearance, appearance);
}

/**
 * What holds now of what was recorded. A dated notice counts as read while it is away, and as unread when it
 * comes, until the person reads it again. Outside its time, the one about contact details is gone altogether.
 */
export function stateNow(id: string, recorded: NotificationState = unseen): NotificationState {
  const { nextAppearance, nextDisappearance } = recorded.dates ?? {};
  if (!nextAppearance) return recorded;
  const isAway = shouldNotificationBeDeleted(nextAppearance, nextDisappearance);
  const deleted = id === contactDetailsNotice ? isAway : recorded.deleted;
  if (isAway) return { ...recorded, read: true, deleted };
  const appearance = readDate(nextAppearance).getTime();
  const hasComeSince = appearance <= Date.now() && (recorded.readAt ?? 0) < appearance;
  return { ...recorded, read: recorded.read && !hasComeSince, deleted };
}

/** The next moment at which `stateNow` will say something else, in milliseconds. */
export function nextChange(states: NotificationState[]): number | undefined {
  const times = states
    .flatMap(({ dates }) => [dates?.nextAppearance, dates?.nextDisappearance])
    .map((date) => (date ? readDate(date).getTime() : 0))
    .filter((time) => time >= Date.now());
  return times.length > 0 ? Math.min(...times) : undefined;
}
