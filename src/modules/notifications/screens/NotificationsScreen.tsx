import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomSection } from '@/components/layout/CustomSection';
import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { GreyBackground } from '@/components/layout/GreyBackground';
import { GreyPageHeader } from '@/components/headers/GreyPageHeader';
import { MoreDetailsModal } from '@/components/notifications/MoreDetailsModal';
import { SafeAreaViewCustom } from '@/components/layout/SafeAreaViewCustom';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { TagCoType } from '@/core/tags/enums';
import type { VisibleNotification } from '@/core/types/notification';
import { tWithConditions } from '@/core/wording/t';
import { IconName, ScrollView, SpacerSize, TesseraColor, View } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

import { DisplayMoreItems, shortLength } from '../components/DisplayMoreItems';
import { EmptyNotificationView } from '../components/EmptyNotificationView';
import { NotificationItems } from '../components/NotificationItems';
import { NotificationsIncitations } from '../components/NotificationsIncitations';
import { Skeleton } from '../components/Skeleton';
import { t } from '../wording.fr';

const page = {
  page: 'Journal_activites_liste',
  parcours: 'Journal_activites',
  site: 'Espace_client',
  univers: 'Accueil',
};

interface NoticeListProps {
  setIsActiveModal: (isActive: boolean) => void;
  setIsActiveModalIndex: (index: number) => void;
}

const NoticeList = observer(function NoticeList(props: NoticeListProps) {
  const { notifications, storeStatus } = useStores().notificationsStore;
  const [shouldDisplayAllNotifications, showAll] = useState(false);
  if (notifications.length === 0)
    return storeStatus === StoreStatus.ERROR ? <ErrorNotification /> : <EmptyNotificationView />;
  return (
    <>
      <View style={styles.rows}>
        {notifications.slice(0, shouldDisplayAllNotifications ? undefined : shortLength).map((item) => (
          <NotificationItems key={item.id} item={item} {...props} />
        ))}
      </View>
      <DisplayMoreItems
        number={notifications.length}
        iconName={shouldDisplayAllNotifications ? IconName.ARROW_UP : IconName.ARROW_DOWN}
        link={tWithConditions(
          'modules.notifications.shouldDisplayAllNotifications',
          shouldDisplayAllNotifications,
        )}
        shouldDisplayAllNotifications={shouldDisplayAllNotifications}
        handleShowAll={showAll}
      />
    </>
  );
});

/** Everything that the operator tells the customer. */
export const NotificationsScreen = observer(function NotificationsScreen() {
  const { notificationsStore } = useStores();
  const { sendTags } = useTags();
  const [isActiveModal, setIsActiveModal] = useState(false);
  const [detailed, setDetailed] = useState<VisibleNotification>();

  // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each visit
  useEffect(() => void sendTags(TagCoType.PAGE, page), []);

  function closeDetails() {
    setIsActiveModal(false);
    setDetailed(undefined);
    notificationsStore.setNotificationRead(detailed?.id);
  }

  if (notificationsStore.isLoading) {
    return (
      <SafeAreaViewCustom fullScreen>
        <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE}>
          <Skeleton />
        </CustomSection>
      </SafeAreaViewCustom>
    );
  }
  return (
    <GreyBackground safeBottom>
      <GreyPageHeader title={t('modules.notifications.title')} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['TOP']}>
          <NotificationsIncitations />
          <NoticeList
            setIsActiveModal={setIsActiveModal}
            setIsActiveModalIndex={(index) => setDetailed(notificationsStore.notifications[index])}
          />
        </CustomSection>
      </ScrollView>
      <MoreDetailsModal isActiveModal={isActiveModal} notification={detailed} onClose={closeDetails} />
    </GreyBackground>
  );
});

const styles = StyleSheet.create({ rows: { gap: SpacerSize.TWO } });
