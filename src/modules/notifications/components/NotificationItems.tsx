import { observer } from 'mobx-react-lite';

import { NoticeIcon } from '@/components/notifications/NoticeIcon';
import { useNoticeLink } from '@/components/notifications/useNoticeLink';
import { useStores } from '@/core/stores';
import type { VisibleNotification } from '@/core/types/notification';
import { formatLabel } from '@/core/utils/texts';
import {
  Badge,
  Box,
  BoxContent,
  Column,
  Columns,
  StatusState,
  TesseraColor,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';
import { BottomTapScreens, NavigationScreens } from '@/navigation/routeNames';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { t } from '../wording.fr';

interface NotificationItemsProps {
  item: VisibleNotification;
  setIsActiveModal: (isActive: boolean) => void;
  setIsActiveModalIndex: (index: number) => void;
}

/** Lines are named on the home screen, so that is where naming them leads back to. */
const originOf = (keyWording: string) =>
  keyWording === 'alerte_non_personnalisation'
    ? BottomTapScreens.HOME_SCREEN
    : NavigationScreens.Notifications;

/** What a press on a row does. */
function usePress({ item, setIsActiveModal, setIsActiveModalIndex }: NotificationItemsProps) {
  const { notificationsStore } = useStores();
  const tagClick = useClickTag();
  const follow = useNoticeLink();

  return () => {
    const { id, keyWording, modal } = item;
    tagClick({
      categorieclic: 'Journal_activites',
      nomclic: `Notifications_JA_${formatLabel(keyWording).join('_')}`,
    });
    notificationsStore.setNotificationRead(id);
    if (modal) {
      setIsActiveModalIndex(notificationsStore.notifications.findIndex((notice) => notice.id === id));
      setIsActiveModal(true);
    } else {
      follow(item, notificationsStore.getNotificationParams(item), originOf(keyWording));
    }
  };
}

/** One notice of the list. */
export const NotificationItems = observer(function NotificationItems(props: NotificationItemsProps) {
  const { lineNumber, read, shortLabel } = props.item;
  const press = usePress(props);
  return (
    <Box flat backgroundColor={read ? TesseraColor.BACKGROUND : TesseraColor.MAIN_FADE} onClick={press}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <NoticeIcon {...props.item} />
          </Column>
          <Column>
            {!!lineNumber && <Text level={TextLevels.THREE}>{lineNumber}</Text>}
            <Text level={TextLevels.ONE} typo={read ? undefined : TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {shortLabel}
            </Text>
          </Column>
          {!read && (
            <Column narrow>
              <Badge role="img" aria-label={t('modules.notifications.new')} status={StatusState.INFO} />
            </Column>
          )}
        </Columns>
      </BoxContent>
    </Box>
  );
});
