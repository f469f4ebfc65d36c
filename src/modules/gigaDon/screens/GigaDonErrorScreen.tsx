import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Button } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { GigaDonErrorTemplate } from '../components/GigaDonErrorTemplate';
import { ScreenName } from '../routeNames';
import { t } from '../wording.fr';

/** A gift was refused, or it may stand: then the gifts' home shows it as soon as it is known. */
export const GigaDonErrorScreen = observer(function GigaDonErrorScreen() {
  const { isUnanswered } = useStores().gigaDonStore.sending;
  return (
    <GigaDonErrorTemplate
      error={isUnanswered ? 'unanswered' : 'genericError'}
      footer={
        <Button variant="SECONDARY" onClick={() => navigate(ScreenName.GIGA_HOME_SCREEN)}>
          {t('modules.gigaDon.errorPage.genericError.cta')}
        </Button>
      }
    />
  );
});
