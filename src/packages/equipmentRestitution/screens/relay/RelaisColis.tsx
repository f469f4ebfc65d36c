import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { RetryLink } from '@/components/errors/RetryLink';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { Alert, Divider, SegmentControl, SegmentControlItem, Text } from '@/design/editions/restitution';

import { Map } from '../../components/Map';
import { Message } from '../../components/notifications';
import { usePlatform } from '../../platform';
import { formatAddress } from '../../rules';
import { useStore } from '../../stores';
import type { RelayPoint } from '../../types';
import { t } from '../../wording.fr';
import { RelaisColisAddress } from './RelaisColisAddress';
import { RelaisColisItem } from './RelaisColisItem';

const texts = 'screens.DeliveryModesScreen.RelaisColis.components';

const keyOf = ({ libelle }: RelayPoint) => libelle || 'default';

const markerOf = (relay: RelayPoint) => ({
  key: keyOf(relay),
  label: relay.libelle || t(`${texts}.item.unnamed`),
  latitude: relay.adresse?.coordonneesGps?.latitude ?? 0,
  longitude: relay.adresse?.coordonneesGps?.longitude ?? 0,
});

const Unlocated = ({ onRetry }: { onRetry: () => unknown }) => (
  <Alert
    display
    isSpoken
    alert="WARNING"
    title={t(`${texts}.address.unlocated.title`)}
    description={
      <>
        <Text>{t(`${texts}.address.unlocated.description`)}</Text>
        <RetryLink onRetry={onRetry} />
      </>
    }
  />
);

/** The relay points nearby. Looking at one commits the customer to nothing. */
export const RelaisColis = observer(function RelaisColis() {
  const store = useStore('relayPoiStore');
  const { geocode } = usePlatform();
  const [isOnMap, setIsOnMap] = useState(false);
  const [selectedKey, setSelectedKey] = useState('');
  const search = () => store.fetch(geocode);
  const open = useEffectEvent(() => void search());
  const ownAddress = formatAddress(useStore('clientStore').address);
  // It may be corrected while the panel is open.
  useEffect(() => open(), [ownAddress]);

  const relays = store.relayList.value ?? [];
  const selected = relays.find((relay) => keyOf(relay) === selectedKey);
  const { lat: latitude, lng: longitude } = store.centre;
  return (
    <>
      <Message texts={`${texts}.alert`} />
      <RelaisColisAddress />
      <SegmentControl marginless>
        <SegmentControlItem onClick={() => setIsOnMap(false)}>
          {t(`${texts}.segmentControl.list`)}
        </SegmentControlItem>
        <SegmentControlItem onClick={() => setIsOnMap(true)}>
          {t(`${texts}.segmentControl.map`)}
        </SegmentControlItem>
      </SegmentControl>
      <LoadSwitch
        entry={store.relayList}
        onRetry={search}
        errorTitle={t('components.Errors.relays')}
        skeleton={isOnMap ? null : <SkeletonBoxes heights={[96, 96]} />}
        empty={<Text level="TWO">{t(`${texts}.empty`)}</Text>}
      >
        {store.isUnlocated && <Unlocated onRetry={search} />}
        {!isOnMap &&
          relays.map((relay, index) => (
            <RelaisColisItem key={index} relay={relay} selected={keyOf(relay) === selectedKey} />
          ))}
      </LoadSwitch>
      {isOnMap && selected && (
        <>
          <RelaisColisItem key={selectedKey} relay={selected} selected />
          <Divider />
        </>
      )}
      {isOnMap && (
        <Map
          region={{ latitude, longitude, latitudeDelta: 0.2022, longitudeDelta: 0.2021 }}
          markerList={relays.map(markerOf)}
          selectedMarkerId={selectedKey}
          onMarkerClick={setSelectedKey}
        />
      )}
    </>
  );
});
