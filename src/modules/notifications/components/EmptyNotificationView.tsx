import {
  Icon,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  TesseraColor,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  View,
} from '@/design/app';

import { t } from '../wording.fr';

/** There is nothing to tell. */
export const EmptyNotificationView = () => (
  <View align="ALIGNED_CENTER">
    <Spacer size={SpacerSize.TEN} />
    <Icon circled name={IconName.BELL} size={IconSize.HUGE} backgroundColor={TesseraColor.NEUTRAL} />
    <Spacer size={SpacerSize.FIVE} />
    <Title level={TitleLevels.FOUR} typo="has-text-centered">
      {t('modules.notifications.empty')}
    </Title>
    <Spacer size={SpacerSize.TWO} />
    <Text level={TextLevels.ONE} typo="has-text-centered">
      {t('modules.notifications.emptyDescription')}
    </Text>
    <Spacer size={SpacerSize.TEN} />
  </View>
);
