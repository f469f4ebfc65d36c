import { runInAction } from 'mobx';
import { use } from 'react';

import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent as useStableCallback } from '@/core/utils/useEffectEvent';
import { IconName, ToasterContext } from '@/design/app';
import { favouriteShopNotice } from '@/modules/notifications';
import { useTags } from '@/screenHelpers/tags/useTags';

import { shopPage } from './DetailModal';
import { shopText } from './wording.fr';

/** Makes a shop the favourite, by its id. The function stays the same, so rows aren't rendered again for it. */
export function useChooseShop(): (idPdv: string) => void {
  const { favoriteShopStore, notificationsStore } = useStores();
  const toaster = use(ToasterContext);
  const { sendTags } = useTags();

  return useStableCallback((idPdv: string) => {
    const shop = favoriteShopStore.shopList?.find((listed) => listed.idPdv === idPdv);
    if (!shop || idPdv === favoriteShopStore.favoriteShop?.idPdv) return;
    runInAction(() => (favoriteShopStore.favoriteShop = shop));
    // Only a notice that has been dealt with can be deleted.
    notificationsStore.setNotificationRead(favouriteShopNotice);
    notificationsStore.setNotificationDeleted(favouriteShopNotice);
    toaster.show({
      title: shopText('toast.title'),
      description: shopText('toast.content'),
      alert: 'SUCCESS',
      iconName: IconName.CHECK_CIRCLE,
      duration: 3000,
    });
    void sendTags(TagCoType.PAGE, {
      ...shopPage,
      page: `Confirmation_choix_boutique_favori_${shop.libelle ?? ''}`,
    });
  });
}
