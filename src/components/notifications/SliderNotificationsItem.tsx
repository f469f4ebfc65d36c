import { useWindowDimensions } from 'react-native';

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

/** From this width on, at the usual size of text, two lines hold what a notice says. */
const roomyScreen = 360;

/** A notice as a card. What the customer must not miss can't be closed. */
export function SliderNotificationsItem(props: SliderNotificationsItemProps) {
  const { item, index, onNotificationClicked, handleCloseNotifications } = props;
  const { fontScale, width } = useWindowDimensions();
  const isNarrow = width / fontScale < roomyScreen;
  const stays = getConfigParameter('persistedNotif')?.includes(item.keyWording);
  return (
    // It holds a button of its own.
    <Box fullheight role="link" chevron={stays} onClick={() => onNotificationClicked(item, index)}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER" fullheight>
          <Column narrow>
            <NoticeIcon {...item} />
          </Column>
          <Column>
            <Text level={TextLevels.TWO} numberOfLines={isNarrow ? 4 : 2}>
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
