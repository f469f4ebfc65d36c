import { IconColor, IconName } from '@/design/app';

interface OfferStatusLabels {
  active: string;
  subscriptionInProgress: string;
  cancellationInProgess: string;
  unknown: string;
}

const looks = {
  ACTIVE: [IconColor.SUCCESS, IconName.CHECK_CIRCLE, 'active'],
  EN_COURS_SOUSCRIPTION: [IconColor.INFO, IconName.INFOS_CIRCLE, 'subscriptionInProgress'],
  EN_COURS_RESILIATION: [IconColor.WARNING, IconName.EXCLAMATION_CIRCLE, 'cancellationInProgess'],
  unknown: [IconColor.WARNING, IconName.EXCLAMATION_CIRCLE, 'unknown'],
} as const;

const isKnown = (status: string): status is keyof typeof looks => Object.hasOwn(looks, status);

/** How the state of an option or a bonus is shown, in the caller's words. */
export function getOfferStatusElements(status: string, labels: OfferStatusLabels) {
  const [iconColor, iconName, label] = looks[isKnown(status) ? status : 'unknown'];
  return { iconColor, iconName, statusString: labels[label] };
}
