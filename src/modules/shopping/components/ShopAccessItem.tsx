/*
 * Draws one shortcut of the shop's header, a round icon over its title, and opens the matching web
 * page when pressed. The title serves as label, click tag and page title alike.
 */
import { StyleSheet, View } from 'react-native';

import type { ShoppingAccess } from '@/core/config/featureSections';
import { Icon, IconSize, SpacerSize, Text, TextLevels, TypographyAlign } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

interface ShopAccessItemProps {
  shopAccesInfo: ShoppingAccess;
  currentContractId: string;
}

function useHeaderShopTracking() {
  const tagClick = useClickTag();
  return {
    handleHeaderShopTracking: (nomclic: string) => tagClick({ categorieclic: 'Header_boutique', nomclic }),
  };
}

export function ShopAccessItem({ shopAccesInfo, currentContractId }: ShopAccessItemProps) {
  const { title, icon, uriKey } = shopAccesInfo;
  const { handleHeaderShopTracking } = useHeaderShopTracking();
  const openPage = useWebView();

  // Tags the click first, then opens the page without waiting for it. The entry's uriKey chooses
  // the address and the contract id fills it in.
  function open() {
    handleHeaderShopTracking(title);
    void openPage({ params: { title, uriKey, uriParams: { id: currentContractId } } });
  }

  // The icon carries the label and the press; the visible title is hidden from screen readers,
  // which would otherwise read it twice.
  return (
    <View style={styles.item}>
      <Icon circled name={icon} size={IconSize.LARGE} accessibilityLabel={title} onClick={open} />
      <Text aria-hidden level={TextLevels.THREE} typo={TypographyAlign.TEXT_CENTERED} numberOfLines={2}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ item: { alignItems: 'center', gap: SpacerSize.TWO } });
