import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Spacer, SpacerSize } from '@/design/app';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { t } from './wording.fr';

/** Says that the lines below, if there are any, may not be all of the customer's. */
export const LostLinesNotice = observer(function LostLinesNotice() {
  const reload = useSessionReload();
  if (!useStores().lineSelectoreStore.hasFailed) return null;
  return (
    <>
      <ErrorNotification title={t('common.solvantaHomeScreen.myLines.lostLines')} onRetry={reload} />
      <Spacer size={SpacerSize.THREE} />
    </>
  );
});
