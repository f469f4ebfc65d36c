import { use } from 'react';

import { IconName, ToasterContext } from '@/design/app';

import { t } from './wording.fr';

/** Says that something the customer asked for was not done. */
export function useFailureToast() {
  const { show, hide } = use(ToasterContext);
  return (failure: 'calendar' | 'refresh' | 'rating' | 'ratingUnanswered') =>
    show({
      description: t(`modules.uberization.errors.${failure}`),
      alert: 'ERROR',
      iconName: IconName.EXCLAMATION_CIRCLE,
      duration: 6000,
      onClick: hide,
    });
}
