import { Button } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { GigaDonErrorTemplate } from '../components/GigaDonErrorTemplate';
import { ScreenName } from '../routeNames';
import { t } from '../wording.fr';

export const GigaDonErrorScreen = () => (
  <GigaDonErrorTemplate
    footer={
      <Button variant="SECONDARY" onClick={() => navigate(ScreenName.GIGA_HOME_SCREEN)}>
        {t('modules.gigaDon.errorPage.genericError.cta')}
      </Button>
    }
  />
);
