import { getConfigParameter } from '@/core/config/appConfig';
import type { VisibleNotification } from '@/core/types/notification';
import { Box, BoxContent, Column, Columns, Icon, IconName, IconSize, Text, TextLevels } from '@/design/app';

import { NoticeIcon } from './NoticeIcon';
import { t } from './wording.fr';

interface SliderNotificationsItemProps {
  item: VisibleNotification;
  /** Its place in the slider. */
  index: number;
  onNotificationClicked: (item: VisibleNotification, index: number) => void;
  handleCloseNotifications: (item: VisibleNotification) => void;
}

/** A notice as a card. What the customer must not miss can't be closed. */
export function SliderNotificationsItem(props: SliderNotificationsItemProps) {
  const { item, index, onNotificationClicked, handleCloseNotifications } = props;
  const stays = getConfigParameter('persistedNotif')?.includes(item.keyWording);
  return (
    // It holds a button of its own.
    <Box fullheight role="link" onClick={() => onNotificationClicked(item, index)}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER" fullheight>
          <Column narrow>
            <NoticeIcon {...item} />
          </Column>
          <Column>
            <Text level={TextLevels.TWO} numberOfLines={2}>
              {item.shortLabel}
            </Text>
          </Column>
          {!stays && (
            <Column narrow>
              <Icon
                name={IconName.TIMES}
                size={IconSize.SMALL}
                onClick={() => handleCloseNotifications(item)}
                accessibilityLabel={t('modules.notifications.close')}
              />
            </Column>
          )}
        </Columns>
      </BoxContent>
    </Box>
  );
}
