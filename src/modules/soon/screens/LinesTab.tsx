/*
 * Shows the current line and a message in place of the customer's lines, under a title that suits
 * one line or several. It observes the stores through the components and hooks it calls.
 */
import { observer } from 'mobx-react-lite';

import { LineSelector } from '@/modules/myLinesNew';
import { useIsOnlyOneLine } from '@/screenHelpers/useIsOnlyOneLine';
import { useProfileRights } from '@/screenHelpers/useProfileRights';

import { CurrentLine } from '../components/CurrentLine';
import { SoonMessage } from '../components/SoonMessage';
import { TabPage } from '../components/TabPage';
import { t } from '../wording.fr';

/** Stands where the lines will be. */
export const LinesTab = observer(function LinesTab() {
  const { isDelegatedOrRestricted } = useProfileRights();
  // screenTitle takes the wording for a single line first and the one for several lines second.
  const { screenTitle } = useIsOnlyOneLine();
  return (
    <TabPage
      title={screenTitle(t('soon.subjects.line'), t('soon.subjects.lines'))}
      strip={!isDelegatedOrRestricted && <LineSelector />}
    >
      <CurrentLine />
      <SoonMessage text={t('soon.linesText')} />
    </TabPage>
  );
});
