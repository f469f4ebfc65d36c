import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';

import { useGraphClient } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { SliderItem } from '@/design/app';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

import { ProductSlider } from '../components/ProductSlider';
import type { Accessory } from '../types';
import { AccessoryItemShop } from './AccessoryItemShop';

const seeMore: Accessory = {};

/** Asks for the accessories, without a token since they are the same for everybody, and returns the retry. */
function useShoppingAccessory(): () => Promise<unknown> {
  const { authStore, shoppingStore } = useStores();
  const createClient = useGraphClient();
  const load = useCallback(
    () => shoppingStore.fetchAccessories(createClient('')),
    [createClient, shoppingStore],
  );
  // Another token comes with each renewal, as when the customer comes back to the open shop after days.
  useFocusEffect((isFocused) => void (isFocused && load()), [load, authStore.authToken]);
  return load;
}

export const AccessoryShop = observer(function AccessoryShop() {
  const { shoppingStore } = useStores();
  const retry = useShoppingAccessory();
  return (
    <ProductSlider subject="accessories" entry={shoppingStore.accessories} onRetry={retry}>
      {[...shoppingStore.recommandedAccessories, seeMore].map((item, index) => (
        <SliderItem key={`shopAccessorySlider${item.nom}${index}`}>
          <AccessoryItemShop item={item} isLastItem={item === seeMore} />
        </SliderItem>
      ))}
    </ProductSlider>
  );
});
