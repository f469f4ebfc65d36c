import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  Price,
  PriceLevel,
  SpacerSize,
  Text,
  TextLevels,
} from '@/design/app';

import { ProductRow } from '../components/ProductRow';
import { SeeMoreCard } from '../components/SeeMoreCard';
import { publicWebSiteBaseUrl } from '../rules';
import type { Accessory } from '../types';
import { t } from '../wording.fr';
import { RefundModal } from './RefundModal';
import { useShoppingAccessoryItem } from './useShoppingAccessoryItem';

interface AccessoryItemShopProps {
  item: Accessory;
  /** It is the card that leads to all accessories. */
  isLastItem: boolean;
}

const texts = 'modules.shopping.accessories';

export function AccessoryItemShop({ item, isLastItem }: AccessoryItemShopProps) {
  const { name, price, oldAmount, bottomText, onClickItem, ...refund } = useShoppingAccessoryItem(item);
  const [isModalOpen, setOpenModal] = useState(false);
  if (isLastItem)
    return <SeeMoreCard title={t(`${texts}.seeMore`)} onClick={() => onClickItem(null, true)} />;

  return (
    <View style={styles.card}>
      <Box fullheight chevron="corner" role="link" onClick={() => onClickItem(item.url)}>
        <BoxContent style={styles.content}>
          <ProductRow picture={item.image && publicWebSiteBaseUrl + item.image} name={name}>
            <View style={[styles.row, styles.prices]}>
              {oldAmount !== undefined && <Price oldAmount={oldAmount} level={PriceLevel.SEVEN} />}
              <Price amount={price} level={PriceLevel.FIVE} />
            </View>
            {bottomText && (
              <View style={styles.row}>
                <Text level={TextLevels.TWO} style={styles.note}>
                  {t(`${texts}.${bottomText}`)}
                </Text>
                <Icon
                  name={IconName.INFOS_CIRCLE}
                  size={IconSize.SMALL}
                  accessibilityLabel={t(`${texts}.showDetail`, { name })}
                  onClick={() => setOpenModal(true)}
                />
              </View>
            )}
          </ProductRow>
        </BoxContent>
      </Box>
      <RefundModal
        active={isModalOpen}
        setOpenModal={setOpenModal}
        nameToDisplay={name}
        prixInital={item.prix?.initial}
        priceToDisplay={price}
        estSousReserve={refund.estSousReserve}
        promotionsAppliquees={refund.promotionsAppliquees}
        urlOdr={item.urlDocumentOdr}
        downloadClick={() => void refund.downloadDocumentPdf()}
        isDownloading={refund.isDownloading}
        hasDownloadFailed={refund.hasDownloadFailed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  content: { justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  prices: { flexWrap: 'wrap' },
  note: { flexShrink: 1 },
});
