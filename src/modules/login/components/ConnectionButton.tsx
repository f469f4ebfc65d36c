import { Button } from '@/design/app';

import { t } from '../wording.fr';

interface ConnectionButtonProps {
  isInAppBrowserAuthLoading: boolean;
  onClickOpenInAppBrowserAuth: () => void;
}

/** Signs the customer in. */
export function ConnectionButton({
  isInAppBrowserAuthLoading,
  onClickOpenInAppBrowserAuth,
}: ConnectionButtonProps) {
  return (
    <Button
      variant="PRIMARY"
      testId="btnAccessMyCustomerArea"
      loading={isInAppBrowserAuthLoading}
      onClick={onClickOpenInAppBrowserAuth}
    >
      {t('modules.interstitial.btnAccessMyCustomerArea')}
    </Button>
  );
}
