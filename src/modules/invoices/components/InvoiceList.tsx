import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ListRenderItemInfo } from 'react-native';

import { useScrollEdge } from '@/components/screen/useScrollEdge';
import { getConfigParameter } from '@/core/config/appConfig';
import { SpacerSize } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import type { InvoiceRow } from '@/packages/invoices';

import { InvoiceContainer } from './cards/InvoiceContainer';

/** Invoices of different kinds are numbered apart. */
export const keyOf = ({ id, type }: InvoiceRow, index: number): string =>
  id ? `${type}-${id}` : String(index);

const drawCard = ({ item, index }: ListRenderItemInfo<InvoiceRow>) => (
  <InvoiceContainer invoice={item} testId={`_bills${index}`} />
);

interface InvoiceListProps {
  head: ReactElement | null;
  invoices: InvoiceRow[];
  foot: ReactElement;
}

/** Cards of invoices, of which only those near the screen are drawn. */
export function InvoiceList({ head, invoices, foot }: InvoiceListProps) {
  const bounces = getConfigParameter('scrollview_bounce') ?? false;
  const { edge, scrolling } = useScrollEdge();
  return (
    <View style={styles.whole}>
      <FlatList
        testID="myInvoicesScreen"
        data={invoices}
        keyExtractor={keyOf}
        renderItem={drawCard}
        ListHeaderComponent={head}
        ListFooterComponent={foot}
        bounces={bounces}
        overScrollMode={bounces ? 'always' : 'never'}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        {...scrolling}
      />
      {edge}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  content: { gap: SpacerSize.FOUR, padding: pageMargin, paddingTop: SpacerSize.TWO },
});
