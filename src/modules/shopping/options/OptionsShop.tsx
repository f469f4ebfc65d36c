/*
 * Shows the recommended options in a slider that ends with a see-more card, and opens the web page
 * of the one pressed. Loading and retry come from useShoppingOptions.
 */
import { observer } from 'mobx-react-lite';

import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { SliderItem } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { ProductSlider } from '../components/ProductSlider';
import { getOptionsUriKey } from '../rules';
import type { OptionProduct } from '../types';
import { useShopAccess } from '../useShopAccess';
import { t } from '../wording.fr';
import { OptionItemShop } from './OptionItemShop';
import { useShoppingOptions } from './useShoppingOptions';

/**
 * Recognised by identity, so it must stay a single object outside the component.
 */
const seeMore: OptionProduct = {};

export const OptionsShop = observer(function OptionsShop() {
  const { shoppingStore } = useStores();
  const { accessType, contractId } = useShopAccess();
  const retry = useShoppingOptions();
  const openPage = useWebView();

  function open(idOffre?: Maybe<string>) {
    // No code means the whole list, whose address depends on the account and contract; a code
    // opens that option's page. The title below follows the same test.
    const { url } =
      idOffre == null
        ? getUrl({ key: getOptionsUriKey(accessType), data: { id: contractId } })
        : getUrl({ key: 'seeOption', data: { idOffre } });
    const title = t(`modules.shopping.options.${idOffre == null ? 'titleWebview' : 'titleWebviewByOffer'}`);
    void openPage({ params: { uri: url, title } });
  }

  // The index keeps keys distinct when codes are missing or repeated: after two options, the last
  // card's key is "undefined2".
  return (
    <ProductSlider subject="options" entry={shoppingStore.options} onRetry={retry}>
      {[...shoppingStore.recommandedOptions, seeMore].map((item, index) => (
        <SliderItem key={`${item.gencode}${index}`}>
          <OptionItemShop item={item} isLastItem={item === seeMore} onClick={open} />
        </SliderItem>
      ))}
    </ProductSlider>
  );
});
