/*
 * Alerts that read the package's stores and place themselves accordingly. Apart from `Message`,
 * which only looks up wording, they are MobX observers, so they come and go as a store changes,
 * without props from the screen. The ones for a label, a pickup and the costs return null until
 * their store is in error, then offer a retry.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { StoreStatus } from '@/core/StoreStatus';
import { Alert, IconName, Link, Text } from '@/design/editions/restitution';

import { fetchModes, showLabel } from '../steps';
import { useStore, useStores } from '../stores';
import { t } from '../wording.fr';
import { PageLink } from './PageLink';

/** An alert whose texts stand under a key as "title" and "description". */
export const Message = ({
  texts,
  alert = 'INFO',
}: {
  texts: string;
  alert?: 'INFO' | 'WARNING' | 'ERROR';
}) => <Alert display alert={alert} title={t(`${texts}.title`)} description={t(`${texts}.description`)} />;

/** The deadline. */
export const NotificationInfo = observer(function NotificationInfo() {
  const date = useStore('equipementsStore').restitutionDate;
  return (
    <Alert
      display
      alert="INFO"
      title={date ? t('components.Notification.date', { date }) : t('components.Notification.noDate')}
      description={
        <Text level="TWO">
          {t('components.Notification.description')}{' '}
          <PageLink inline level="TWO" page="FAQ">
            {t('components.Notification.link')}
          </PageLink>
        </Text>
      }
    />
  );
});

/**
 * Shown as long as the store holds a label status. The link needs all the stores, because
 * `showLabel` works on them together.
 */
export const HasReturnLinkNotification = observer(function HasReturnLinkNotification() {
  const stores = useStores();
  if (!stores.returnLabelStore.returnLabelStatus) return null;
  return (
    <Alert
      display
      alert="WARNING"
      iconName={IconName.INFOS_CIRCLE}
      title={t('components.Notification.hasReturnLabel.title')}
      description={
        <Text level="TWO">
          {t('components.Notification.hasReturnLabel.description')}
          <Link inline level="TWO" onClick={() => showLabel(stores)}>
            {t('components.Notification.hasReturnLabel.link')}
          </Link>
        </Text>
      }
    />
  );
});

/**
 * The parent decides what a retry does here, whereas the two failures below fetch again on their
 * own.
 */
export const LabelFailure = observer(function LabelFailure({ onRetry }: { onRetry: () => unknown }) {
  if (useStore('returnLabelStore').status !== StoreStatus.ERROR) return null;
  return <ErrorNotification title={t('components.Errors.label')} onRetry={onRetry} />;
});

/**
 * `fetchDateEmportPossible` is taken off the store and handed on as a bare function, so it has to
 * work without its store as `this`.
 */
export const PickupFailure = observer(function PickupFailure() {
  const { storeStatus, fetchDateEmportPossible } = useStore('addressStore');
  if (storeStatus !== StoreStatus.ERROR) return null;
  return <ErrorNotification title={t('components.Errors.pickup')} onRetry={fetchDateEmportPossible} />;
});

/** Stands for the cost lines when the modes could not be read. */
export const CostsFailure = observer(function CostsFailure() {
  const stores = useStores();
  const { status, isKnown } = stores.deliveryModesStore;
  // An error alone is not enough: once the modes are known, the cost lines can still be drawn, and
  // a later failed fetch stays silent.
  if (status !== StoreStatus.ERROR || isKnown) return null;
  return <ErrorNotification title={t('components.Errors.modes')} onRetry={() => fetchModes(stores)} />;
});
