import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlatList } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { IconName, Input, SegmentControl, SegmentControlItem, SpacerSize, Text } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppState } from '@/screenHelpers/session/useAppState';
import { useTags } from '@/screenHelpers/tags/useTags';

import { SkeletonCard } from '../components/Card';
import { DetailModal, shopPage } from './DetailModal';
import { GeolocModal } from './GeolocModal';
import { MapShopView } from './MapShopView';
import { byDistance, byTown } from './rules';
import { ShopListView } from './ShopListView';
import type { Shop } from './types';
import { useChooseShop } from './useChooseShop';
import { useLocationOffer } from './useLocationOffer';
import { useShops } from './useShops';
import { shopText } from './wording.fr';

const text = (name: string) => shopText(`FavoriteShopSelectionScreen.${name}`);

interface BoxSearchShopProps {
  searchInput: string;
  handleChangeInput: (change: { inputValue: string }) => void;
  isListTab: boolean;
  onClickTab: (isListTab: boolean) => void;
}

function BoxSearchShop({ searchInput, handleChangeInput, isListTab, onClickTab }: BoxSearchShopProps) {
  return (
    <>
      <Input
        iconNameLeft={IconName.SEARCH}
        placeholder={text('searchBar')}
        value={searchInput}
        onChange={handleChangeInput}
      />
      <SegmentControl marginless activeIndex={isListTab ? 0 : 1}>
        <SegmentControlItem onClick={() => onClickTab(true)}>{text('listTab')}</SegmentControlItem>
        <SegmentControlItem onClick={() => onClickTab(false)}>{text('mapTab')}</SegmentControlItem>
      </SegmentControl>
    </>
  );
}

const SkeletonShop = () => <SkeletonCard lines={[30, 20, 10].map((length) => '0'.repeat(length))} />;

/** Fetches the shops, and says what is missing. */
const ShopsStatus = observer(function ShopsStatus({ isOfferOpen }: { isOfferOpen: boolean }) {
  const { position, shops } = useStores().favoriteShopStore;
  const { fetchShops, locate } = useShops();
  useEffect(() => void fetchShops(), [fetchShops]);
  // The permission may have been given in the offer, or in the system's settings.
  useEffect(() => {
    if (!isOfferOpen) void locate();
  }, [isOfferOpen, locate]);
  useAppState((isForeground) => isForeground && void locate());

  return (
    <LoadSwitch
      entry={shops}
      onRetry={() => Promise.all([fetchShops(), position.hasFailed && locate()])}
      errorTitle={shopText('errors.shops')}
      skeleton={<SkeletonShop />}
      empty={<Text level="ONE">{shopText('none')}</Text>}
    >
      {position.hasFailed && !shops.hasFailed && (
        <ErrorNotification title={shopText('errors.position')} onRetry={locate} />
      )}
    </LoadSwitch>
  );
});

export const FavoriteShopSelectionScreen = observer(function FavoriteShopSelectionScreen() {
  const { favoriteShop, referencePosition, shopList } = useStores().favoriteShopStore;
  // The parameters of a link are texts.
  const isDetail = String(useRouteParams<'FavoriteShopSelectionScreen'>()?.isDetail) === 'true';
  const [isListTab, setListTab] = useState(!isDetail);
  const [searchInput, setSearchInput] = useState('');
  const [detail, setDetail] = useState({ shop: favoriteShop, isOpen: isDetail && !!favoriteShop });
  const offer = useLocationOffer(isListTab, detail.isOpen);
  const setRadio = useChooseShop();
  const list = useRef<FlatList<Shop>>(null);
  const { sendTags } = useTags();

  const nearestFirst = useMemo(
    () => byDistance(shopList ?? [], referencePosition),
    [shopList, referencePosition],
  );
  const finalList = useMemo(() => byTown(nearestFirst, searchInput), [nearestFirst, searchInput]);
  const showDetail = useCallback((shop: Shop) => setDetail({ shop, isOpen: true }), []);
  const radio = favoriteShop?.idPdv ?? '';
  const detailedShop = shopList?.find(({ idPdv }) => idPdv === detail.shop?.idPdv) ?? detail.shop;

  const tagTab = useEffectEvent((page: string) => void sendTags(TagCoType.PAGE, { ...shopPage, page }));
  useEffect(() => tagTab(isListTab ? 'Liste_boutiques_liste' : 'Liste_boutiques_carte'), [isListTab]);

  function handleChangeInput({ inputValue }: { inputValue: string }) {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    setSearchInput(inputValue);
  }

  const view = isListTab ? (
    <ShopListView ref={list} {...{ finalList, radio, setRadio, showDetail }} />
  ) : (
    <MapShopView finalList={finalList} showDetail={showDetail} />
  );

  return (
    <Screen title={text('title')} scroll={false} padded={false}>
      <View style={styles.top}>
        <BoxSearchShop {...{ searchInput, handleChangeInput, isListTab }} onClickTab={setListTab} />
        <ShopsStatus isOfferOpen={offer.isOpen} />
      </View>
      {finalList.length > 0 && view}
      {detailedShop && (
        <DetailModal
          item={detailedShop}
          openModal={detail.isOpen}
          onClose={() => setDetail({ ...detail, isOpen: false })}
          radio={radio}
          setRadio={setRadio}
        />
      )}
      <GeolocModal openModal={offer.isOpen} onClose={offer.close} />
    </Screen>
  );
});

const styles = StyleSheet.create({
  top: { gap: SpacerSize.THREE, paddingHorizontal: pageMargin, paddingVertical: SpacerSize.THREE },
});
