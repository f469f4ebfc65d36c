import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollView as NativeScrollView } from 'react-native';

import { getConfigParameter } from '@/core/config/appConfig';
import { Divider, ScrollView, SpacerSize } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

interface SearchLayoutProps {
  box: ReactNode;
  /** Stands beside the box. */
  action?: ReactNode;
  scrollViewRef: RefObject<NativeScrollView | null>;
  children: ReactNode;
}

/** The search box stays in view while what it found scrolls beneath. */
export const SearchLayout = ({ box, action, scrollViewRef, children }: SearchLayoutProps) => (
  <>
    <View style={styles.top}>
      <View style={styles.box}>{box}</View>
      {!!action && <View>{action}</View>}
    </View>
    <Divider />
    <ScrollView ref={scrollViewRef} bounce={!!getConfigParameter('scrollview_bounce')}>
      <View style={styles.found}>{children}</View>
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacerSize.FOUR,
    paddingHorizontal: pageMargin,
    paddingVertical: SpacerSize.FOUR,
  },
  box: { flex: 1 },
  found: { padding: pageMargin, gap: SpacerSize.FIVE },
});
