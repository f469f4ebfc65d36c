import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';

import { CurrentLine } from '../components/CurrentLine';
import { SoonMessage } from '../components/SoonMessage';
import { TabPage } from '../components/TabPage';
import { t } from '../wording.fr';

/** Stands where the home screen will be. */
export const HomeTab = observer(function HomeTab() {
  const name = useStores().homeStore.getName();
  return (
    <TabPage title={name ? t('soon.greeting', { name }) : t('soon.greetingWithoutName')}>
      <CurrentLine />
      <SoonMessage text={t('soon.homeText')} />
    </TabPage>
  );
});
