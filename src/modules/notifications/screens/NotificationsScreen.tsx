/*
 * Shows the customer's notices and, in a modal, the details of one. The list, its loading state
 * and its failure all come from the shared notificationsStore, while the open modal, the chosen
 * notice and the unfolded list are local state. A row reports its choice through two setters
 * handed down by the screen, and closing the modal marks that notice as read in the store. Loading
 * again goes through one function, used both on arrival after a failure and by the retry button.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MoreDetailsModal } from '@/components/notifications/MoreDetailsModal';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { tWithConditions } from '@/core/wording/t';
import { IconName, SpacerSize, View } from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { DisplayMoreItems, shortLength } from '../components/DisplayMoreItems';
import { EmptyNotificationView } from '../components/EmptyNotificationView';
import { NotificationItems } from '../components/NotificationItems';
import { NotificationsIncitations } from '../components/NotificationsIncitations';
import { Skeleton } from '../components/Skeleton';
import { loadNotifications } from '../loadNotifications';
import { t } from '../wording.fr';

const page = {
  page: 'Journal_activites_liste',
  parcours: 'Journal_activites',
  site: 'Espace_client',
  univers: 'Accueil',
};

interface NoticeListProps {
  setIsActiveModal: (isActive: boolean) => void;
  /**
   * Takes a position in the store's list. The short list is cut from the start of the full one, so
   * a position means the same notice in both.
   */
  setIsActiveModalIndex: (index: number) => void;
}

const NoticeList = observer(function NoticeList(props: NoticeListProps) {
  const { notifications } = useStores().notificationsStore;
  // While this is true, slice gets undefined as its end and returns the whole list; otherwise it
  // stops after shortLength notices.
  const [shouldDisplayAllNotifications, showAll] = useState(false);
  return (
    <View>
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
    </View>
  );
});

/** The notices are loaded after the sign-in. When that failed, each visit asks again, and so does what this returns. */
function useReload(): () => Promise<unknown> {
  const stores = useStores();
  const client = useProvidedGraphClient();
  // The person's id is read when the call is made, not when the callback is built. A failed load
  // is traced here, so callers need no catch of their own.
  const reload = useCallback(
    () =>
      loadNotifications({ client, idPerson: stores.authStore.idPerson, stores }).catch((error: unknown) =>
        stores.kaleon.traceError(error, 'loadNotifications'),
      ),
    [client, stores],
  );
  // hasFailed is read when the effect runs and isn't a dependency: a failure that occurs while the
  // screen is open waits for the retry button instead of looping.
  useEffect(() => {
    if (stores.notificationsStore.list.hasFailed) void reload();
  }, [reload, stores]);
  return reload;
}

/** Everything that the operator tells the customer. */
export const NotificationsScreen = observer(function NotificationsScreen() {
  const { notificationsStore } = useStores();
  const [isActiveModal, setIsActiveModal] = useState(false);
  // An id rather than an index, so that the modal keeps its notice when a refreshed list shifts
  // the positions. An index outside the list gives undefined, and no notice is found.
  const [detailedId, setDetailedId] = useState<string>();

  const reload = useReload();
  usePageTag(page, 'mount');

  // detailedId still holds this render's value after setDetailedId(undefined), so the store
  // receives the id of the notice just closed.
  function closeDetails() {
    setIsActiveModal(false);
    setDetailedId(undefined);
    notificationsStore.setNotificationRead(detailedId);
  }

  return (
    <Screen header="page" title={t('modules.notifications.title')}>
      <NotificationsIncitations />
      <LoadSwitch
        hasFailed={notificationsStore.list.hasFailed}
        isLoading={!notificationsStore.isDataFetched}
        isEmpty={notificationsStore.notifications.length === 0}
        onRetry={reload}
        skeleton={<Skeleton />}
        empty={<EmptyNotificationView />}
      >
        <NoticeList
          setIsActiveModal={setIsActiveModal}
          setIsActiveModalIndex={(index) => setDetailedId(notificationsStore.notifications[index]?.id)}
        />
      </LoadSwitch>
      <MoreDetailsModal
        isActiveModal={isActiveModal}
        notification={notificationsStore.notifications.find(({ id }) => id === detailedId)}
        onClose={closeDetails}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({ rows: { gap: SpacerSize.TWO } });
