import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { Spacer, SpacerSize } from '@/design/app';

import { t } from './wording.fr';

/** Says that the cards below are not all of the customer's lines. */
export const LostLinesNotice = observer(function LostLinesNotice() {
  const { authStore, kaleon, lineSelectoreStore } = useStores();
  const { sendGraphqlData } = useAppFlow();
  if (!lineSelectoreStore.hasLostLines) return null;

  async function reload() {
    await sendGraphqlData(authStore.idPerson).catch((error: unknown) =>
      kaleon.traceError(error, 'LostLinesNotice'),
    );
  }

  return (
    <>
      <ErrorNotification title={t('common.solvantaHomeScreen.myLines.lostLines')} onRetry={reload} />
      <Spacer size={SpacerSize.THREE} />
    </>
  );
});
