/*
 * Draws shops as pins on a map and opens a bottom modal for the pin that was pressed. A press
 * stores the shop and opens the modal; the modal's link closes it, and the request for details
 * goes to the parent once the modal has hidden. The pressed shop also decides the map's centre and
 * the colour of its pin.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { Button, Icon, IconName, Modal, ModalBody, ModalFooter, Title } from '@/design/app';
import { MapView } from '@/platform/map';

import { Group } from '../components/Card';
import { coordinatesOf } from './rules';
import { DetailLink, ShopAddress, shopName, ShopOpeningInfo } from './ShopLines';
import type { Shop } from './types';
import { shopText, t } from './wording.fr';

const span = { latitudeDelta: 0.2022, longitudeDelta: 0.2021 };

/**
 * Both pins are built once, outside the component, so that renders hand the map the same elements.
 */
const pin = <Icon name={IconName.MARKER_SOLID} size="large" color="TERTIARY" />;
const pressedPin = <Icon name={IconName.MARKER_SOLID} size="large" color="INFO" />;

interface MapModalProps {
  openModal: boolean;
  onClose: () => void;
  item: Shop;
  showDetail: (shop: Shop) => void;
}

/** The details open once this has hidden: two modals never move at the same time. */
function MapModal({ openModal, onClose, item, showDetail }: MapModalProps) {
  // A ref rather than state: it is read when the modal has hidden, and changing it needs no
  // redraw.
  const isDetailWanted = useRef(false);

  function askForDetail() {
    isDetailWanted.current = true;
    onClose();
  }

  // Runs after every hiding, whatever closed the modal. Clearing the flag keeps a later plain
  // close from opening the details again.
  function showIfWanted() {
    if (isDetailWanted.current) showDetail(item);
    isDetailWanted.current = false;
  }

  return (
    <Modal
      bottom
      active={openModal}
      onClose={onClose}
      onModalHide={showIfWanted}
      title={shopText('favoriteShopBox.hasStore.yourShop')}
    >
      <ModalBody>
        <Group>
          <Title level="FIVE">{shopName(item)}</Title>
          <ShopAddress shop={item} />
          <ShopOpeningInfo shop={item} />
          <DetailLink shop={item} onClick={askForDetail} />
        </Group>
      </ModalBody>
      <ModalFooter>
        <Button onClick={onClose}>{t('common.close')}</Button>
      </ModalFooter>
    </Modal>
  );
}

interface MapShopViewProps {
  finalList: Shop[];
  showDetail: (shop: Shop) => void;
}

/** The shops that have coordinates, around the one that was pressed or else the first of the list. */
export const MapShopView = observer(function MapShopView({ finalList, showDetail }: MapShopViewProps) {
  const { lat, lng } = useStores().favoriteShopStore.referencePosition;
  const [shown, setShown] = useState<Shop>();
  const [isOpen, setOpen] = useState(false);
  // The shop stays in `shown` after closing, so the modal keeps its content while it hides; the
  // pin and the centre stop following it at once.
  const pressed = isOpen ? shown : undefined;
  const centre = coordinatesOf(pressed) ?? coordinatesOf(finalList[0]) ?? { latitude: lat, longitude: lng };

  const markers = finalList.flatMap((shop) => {
    const place = coordinatesOf(shop);
    // The id is what a press hands back to find the shop, so a shop without one gets no marker.
    if (!place || !shop.idPdv) return [];
    return { ...place, key: shop.idPdv, label: shopName(shop), picture: shop === pressed ? pressedPin : pin };
  });

  function press(key: string) {
    setShown(finalList.find(({ idPdv }) => idPdv === key));
    setOpen(true);
  }

  return (
    <>
      <MapView region={{ ...centre, ...span }} markers={markers} onMarkerPress={press} style={styles.map} />
      {shown && (
        <MapModal item={shown} openModal={isOpen} onClose={() => setOpen(false)} showDetail={showDetail} />
      )}
    </>
  );
});

const styles = StyleSheet.create({ map: { flex: 1 } });
