import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Button, Icon, IconName, Text, Title } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { navigate } from '@/navigation/navigate';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

import { Card, IconRow } from '../components/Card';
import { DetailModal } from './DetailModal';
import { DetailLink, ShopAddress, shopName, ShopOpeningInfo } from './ShopLines';
import type { Shop } from './types';
import { useShops } from './useShops';
import { shopText } from './wording.fr';

const storeBackground = require('@/assets/account/store_background.webp') as ImageSource;
const noStoreBackground = require('@/assets/account/no_store_bg.webp') as ImageSource;

const SelectedFavoriteShop = observer(function SelectedFavoriteShop({ shop }: { shop: Shop }) {
  const { position, shops } = useStores().favoriteShopStore;
  const { fetchShops, locate } = useShops();
  const [isOpen, setOpen] = useState(false);

  useEffect(() => void locate(), [locate]);
  // The tab may stay mounted for days.
  useFocusEffect((isFocused) => {
    if (isFocused) void fetchShops();
  }, []);

  return (
    <Card backgroundSrc={storeBackground}>
      <Title level="SIX">{shopName(shop)}</Title>
      <ShopAddress shop={shop} />
      <ShopOpeningInfo shop={shop} />
      <DetailLink shop={shop} onClick={() => setOpen(true)} />
      {shops.hasFailed && <ErrorNotification title={shopText('errors.hours')} onRetry={fetchShops} />}
      {position.hasFailed && !shops.hasFailed && (
        <ErrorNotification title={shopText('errors.position')} onRetry={locate} />
      )}
      <DetailModal item={shop} radio={shop.idPdv} openModal={isOpen} onClose={() => setOpen(false)} />
    </Card>
  );
});

const NoFavoriteShop = () => (
  <Card backgroundSrc={noStoreBackground}>
    <IconRow start={<Icon name={IconName.STORE} size="medium" />}>
      <Title level="SIX">{shopText('favoriteShopBox.noStore.title')}</Title>
      <Text level="THREE">{shopText('favoriteShopBox.noStore.description')}</Text>
    </IconRow>
    <Button variant="SECONDARY" onClick={() => navigate('FavoriteShopSelectionScreen')}>
      {shopText('favoriteShopBox.noStore.cta')}
    </Button>
  </Card>
);

/** The customer's shop, or the invitation to choose one. */
export const FavoriteShopBox = observer(function FavoriteShopBox() {
  const { favoriteShop } = useStores().favoriteShopStore;
  return favoriteShop ? <SelectedFavoriteShop shop={favoriteShop} /> : <NoFavoriteShop />;
});
