import { observer } from 'mobx-react-lite';

import { Button } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { SideCard } from './SideCard';
import { t } from './wording.fr';

export const MobileNetworkEntry = observer(function MobileNetworkEntry() {
  const { isMobileNetworkEnabled } = useFlag('ENABLE_MOBILE_NETWORK');
  if (!isMobileNetworkEnabled) return null;
  return (
    <SideCard title={t('modules.consumption.mobileNetwork.title')}>
      <Button variant="SECONDARY" onClick={() => navigate('MobileNetwork')}>
        {t('modules.consumption.mobileNetwork.button')}
      </Button>
    </SideCard>
  );
});
