import { Text } from '@/design/app';

import { t } from '../wording.fr';

export function PwdTitle() {
  return (
    <Text level="TWO" typo="has-text-centered">
      {t('modules.connection.nextScreenPwdTitle')}
    </Text>
  );
}
