import { Button, IconColor, IconName, Text } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';

import { MessageLayout } from '@/components/layout/MessageLayout';
import { t } from '../wording.fr';

/** Stands where the forms for accounts and passwords will be, and says where to get help meanwhile. */
export function AccountFormsScreen() {
  const { title = t('modules.accountForm.pwdForgottenHeader') } = useRouteParams<'PwdForgotten'>() ?? {};
  return (
    <MessageLayout
      iconName={IconName.LOCK}
      iconColor={IconColor.MAIN}
      title={title}
      buttons={
        <Button variant="PRIMARY" onClick={goBack}>
          {t('modules.accountForm.soon.back')}
        </Button>
      }
    >
      <Text level="ONE" typo="has-text-centered">
        {t('modules.accountForm.soon.text')}
      </Text>
    </MessageLayout>
  );
}
