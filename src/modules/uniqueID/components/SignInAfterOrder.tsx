import { observer } from 'mobx-react-lite';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { Button } from '@/design/app';

import { t } from '../wording.fr';
import { useLeaveForms } from './EndModal';

/** After an order without a response: only the new password itself tells whether it was set. */
export const SignInAfterOrder = observer(function SignInAfterOrder() {
  const { sending } = useStores().uniqueIdStore;
  const { isAuthent } = useAppFlow();
  const leave = useLeaveForms();
  if (!sending.isUnanswered || isAuthent) return null;
  return (
    <Button variant="SECONDARY" testId="signInAfterOrder" onClick={leave}>
      {t('modules.uniqueID.signIn')}
    </Button>
  );
});
