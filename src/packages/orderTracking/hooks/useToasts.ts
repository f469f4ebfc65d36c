/*
 * Shows toasts through the toaster found in React context. They all start from one error
 * configuration and override what differs, so a new position or offset there reaches the warning
 * and success toasts too.
 */
import { use } from 'react';

import { failureWords } from '@/components/sendings/SendingNotice';
import { AlertState, IconName, ToasterContext, ToasterPosition } from '@/design/editions/orderTracking';

import { t } from '../wording.fr';

export const toasterErrorConfig = {
  title: 'Une erreur s’est produite',
  position: ToasterPosition.BOTTOM,
  duration: 10000,
  offset: 100,
  alert: AlertState.ERROR,
  iconName: IconName.EXCLAMATION_CIRCLE,
};

export function useToasts() {
  const { show } = use(ToasterContext);
  const showError = (description = t('components.Error.error.description')) =>
    show({ ...toasterErrorConfig, title: t('components.Error.error.title'), description });
  return {
    showError,
    /** How something ended that didn't go through. */
    showEnd(outcome: 'refused' | 'unanswered' | 'ignored'): void {
      if (outcome === 'refused') showError();
      // 'ignored' shows nothing. 'unanswered' becomes a warning whose words are spread last, so
      // they win over the title of the base configuration.
      if (outcome !== 'unanswered') return;
      show({ ...toasterErrorConfig, alert: AlertState.WARNING, ...failureWords('unanswered') });
    },
    // Shown for 4000 instead of the 10000 of the base configuration.
    showSuccess: (title: string) =>
      show({
        ...toasterErrorConfig,
        title,
        duration: 4000,
        alert: AlertState.SUCCESS,
        iconName: IconName.CHECK_CIRCLE,
      }),
  };
}
