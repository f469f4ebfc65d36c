import { Alert, Button, Spacer, SpacerSize, StatusState } from '@/design/app';

import { t } from '../wording.fr';

interface ConnectionButtonProps {
  isInAppBrowserAuthLoading: boolean;
  /** The customer closed the page that makes the browser forget who was signed in. */
  isLogoutClosed: boolean;
  onClickOpenInAppBrowserAuth: () => void;
}

/** Signs the customer in. */
export function ConnectionButton({
  isInAppBrowserAuthLoading,
  isLogoutClosed,
  onClickOpenInAppBrowserAuth,
}: ConnectionButtonProps) {
  return (
    <>
      {isLogoutClosed && (
        <>
          <Alert isSpoken status={StatusState.WARNING} title={t('modules.interstitial.logoutClosed')} />
          <Spacer size={SpacerSize.FOUR} />
        </>
      )}
      <Button
        variant="PRIMARY"
        testId="btnAccessMyCustomerArea"
        loading={isInAppBrowserAuthLoading}
        onClick={onClickOpenInAppBrowserAuth}
      >
        {t('modules.interstitial.btnAccessMyCustomerArea')}
      </Button>
    </>
  );
}
