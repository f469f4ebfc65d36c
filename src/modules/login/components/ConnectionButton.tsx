import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { isAndroid } from '@/core/utils/device';
import { Button } from '@/design/app';

import { t } from '../wording.fr';

interface ConnectionButtonProps {
  isInAppBrowserAuthLoading: boolean;
  disconnectSessionInAppBrowserAuth: () => void;
  onClickOpenInAppBrowserAuth: () => void;
}

/** Signs the customer in. */
export const ConnectionButton = observer(function ConnectionButton(props: ConnectionButtonProps) {
  const { isInAppBrowserAuthLoading, disconnectSessionInAppBrowserAuth, onClickOpenInAppBrowserAuth } = props;
  const { isFirstLaunch, isInappbrowserLogout } = useStores().appFlowStore;
  // Android's browser may still know whoever signed in there before the application was installed.
  const isBrowserUnknown = isFirstLaunch && isAndroid && !isInappbrowserLogout;
  return (
    <Button
      variant="PRIMARY"
      testId="btnAccessMyCustomerArea"
      loading={isInAppBrowserAuthLoading}
      onClick={isBrowserUnknown ? disconnectSessionInAppBrowserAuth : onClickOpenInAppBrowserAuth}
    >
      {t('modules.interstitial.btnAccessMyCustomerArea')}
    </Button>
  );
});
