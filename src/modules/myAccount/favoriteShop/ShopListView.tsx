/*
 * Lists the shops as radio tiles, each with its address, its opening line and a link to its
 * details. The choice lives in the parent: `radio` comes in as the chosen id, and a tap reports
 * the new id through setRadio. Rows keep the order of finalList.
 */
import { memo } from 'react';
import type { Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { getConfigParameter } from '@/core/config/appConfig';
import { Box, RadioTile, SpacerSize } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

import { DetailLink, ShopAddress, shopName, ShopOpeningInfo } from './ShopLines';
import type { Shop } from './types';

/**
 * The rows are memoised and compare these functions by identity. A parent that makes new ones at
 * each render makes all the mounted rows render again.
 */
interface ShopActions {
  setRadio: (idPdv: string) => void;
  showDetail: (shop: Shop) => void;
}

/** The link stands beside the radio, not in it: a screen reader could not reach it there. */
const ShopItem = memo(function ShopItem(props: ShopActions & { item: Shop; isChosen: boolean }) {
  const { item, isChosen, setRadio, showDetail } = props;
  // A shop without an id reports an empty string when it is tapped, which ShopListView takes as no
  // choice.
  const id = item.idPdv ?? '';
  const description = (
    <View style={styles.lines}>
      <ShopAddress shop={item} />
      <ShopOpeningInfo shop={item} />
    </View>
  );
  return (
    <Box active={isChosen}>
      <RadioTile
        horizontal
        name={id}
        value={id}
        label={shopName(item)}
        description={description}
        checked={isChosen}
        look={{ frame: styles.tile }}
        onChange={() => setRadio(id)}
      />
      <View style={styles.link}>
        <DetailLink shop={item} onClick={() => showDetail(item)} />
      </View>
    </Box>
  );
});

interface ShopListViewProps extends ShopActions {
  finalList: Shop[];
  radio: string;
  ref: Ref<FlatList<Shop>>;
}

export function ShopListView({ finalList, radio, ref, ...actions }: ShopListViewProps) {
  // The choice is not part of `data`, so extraData gives it to the list as one more value to
  // redraw on. With radio "12", the row whose idPdv is "12" is checked; an empty radio checks
  // none. A shop without an id takes its key from its place, such as "defaultId 3".
  return (
    <FlatList
      ref={ref}
      data={finalList}
      extraData={radio}
      keyExtractor={({ idPdv }, index) => idPdv ?? `defaultId ${index}`}
      renderItem={({ item }) => (
        <ShopItem item={item} isChosen={!!radio && item.idPdv === radio} {...actions} />
      )}
      contentContainerStyle={styles.list}
      bounces={false}
      overScrollMode={getConfigParameter('scrollview_bounce') ? 'always' : 'never'}
      showsVerticalScrollIndicator={false}
      removeClippedSubviews={false}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: SpacerSize.FOUR, padding: pageMargin, paddingTop: SpacerSize.ONE },
  tile: { borderWidth: 0, padding: SpacerSize.FOUR },
  lines: { gap: SpacerSize.TWO, marginTop: SpacerSize.ONE },
  link: { paddingHorizontal: SpacerSize.FOUR, paddingBottom: SpacerSize.FOUR },
});
