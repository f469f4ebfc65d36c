import { MessageLayout } from '@/components/layout/MessageLayout';
import { Screen } from '@/components/screen/Screen';
import { Button, IconColor, IconName, Text } from '@/design/app';

import { goHome } from '../goHome';
import { t } from '../wording.fr';

const texts = 'modules.uberization.alreadyRated';

export function UberizationAlreadyRatedScreen() {
  return (
    <Screen header="none" scroll={false} footer={<Button onClick={goHome}>{t(`${texts}.cta`)}</Button>}>
      <MessageLayout iconName={IconName.INFOS_CIRCLE} iconColor={IconColor.INFO} title={t(`${texts}.title`)}>
        <Text typo="has-text-centered">{t(`${texts}.content`)}</Text>
      </MessageLayout>
    </Screen>
  );
}
