import { use } from 'react';
import type { ReactNode, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';

import { getConfigParameter } from '@/core/config/appConfig';
import { getColorStyle, ScrollView, SpacerSize } from '@/design/app';
import type { ScrollViewProps } from '@/design/components/ScrollView';
import { pageMargin } from '@/design/helpers/spacing';
import { useKeyboardOpen } from '@/screenHelpers/screen/useKeyboardOpen';

import { AboveTabsContext, useBottomInset } from '../layout/useBottomInset';
import { barOverlap } from '../tabBar/tabPlaces';
import { ScreenHeader } from './ScreenHeader';
import type { ScreenHeaderProps } from './ScreenHeader';
import { useScrollEdge } from './useScrollEdge';

type ListProps<Item> = Omit<FlatListProps<Item>, 'ListHeaderComponent'> & { ref?: Ref<FlatList<Item>> };

interface BodyProps<Item> {
  children?: ReactNode;
  /** The scroll view's own props (`ref`, `id`, `refresh`, `centerContent`…), or false for content that fills the screen. */
  scroll?: ScrollViewProps | false;
  /** Makes the body a virtualised list; the children stand above its rows. */
  list?: ListProps<Item>;
}

export interface ScreenProps<Item> extends ScreenHeaderProps, BodyProps<Item> {
  /** Grey by default. */
  background?: 'grey' | 'white';
  /** By default the body has the page's margins and a gap between its children. False leaves both out. */
  padded?: boolean;
  /** Buttons that stay in view below the body, and above the keyboard. */
  footer?: ReactNode;
  testID?: string;
}

const backgrounds = { grey: 'NEUTRAL_FADE', white: 'BACKGROUND' } as const;

function Body<Item>({
  children,
  scroll,
  list,
  spacing,
  hasEdge,
}: BodyProps<Item> & { spacing: StyleProp<ViewStyle>; hasEdge: boolean }) {
  const bounce = !!getConfigParameter('scrollview_bounce');
  const { edge, scrolling } = useScrollEdge(list ? list.onScroll : scroll ? scroll.onScroll : undefined);
  if (list) {
    return (
      <View style={styles.whole}>
        <FlatList
          bounces={bounce}
          overScrollMode={bounce ? 'always' : 'never'}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          {...list}
          {...scrolling}
          contentContainerStyle={[spacing, list.contentContainerStyle]}
          ListHeaderComponent={children ? <View style={styles.gap}>{children}</View> : null}
        />
        {hasEdge && edge}
      </View>
    );
  }
  if (scroll === false) return <View style={[styles.whole, spacing]}>{children}</View>;
  return (
    <View style={styles.whole}>
      <ScrollView bounce={bounce} {...scroll} {...scrolling}>
        <View style={[!scroll?.centerContent && styles.growing, spacing]}>{children}</View>
      </ScrollView>
      {hasEdge && edge}
    </View>
  );
}

/**
 * The frame of every screen: background, header, scrolling body or list, footer and safe areas. Its route shows no
 * header of its own. Return it in every state, with a `LoadSwitch` inside, so that there is always a way back.
 */
export function Screen<Item>(props: ScreenProps<Item>) {
  const { children, scroll, list, background = 'grey', padded = true, footer, testID, ...top } = props;
  const bottomInset = useBottomInset();
  // The keyboard covers the system's bar, and the root of the navigation makes room for it.
  const paddingBottom = useKeyboardOpen() ? 0 : bottomInset;
  const clearOfTabs = use(AboveTabsContext) && styles.clearOfTabs;
  const hasLargeTitle = top.header === 'page' || top.header === 'tab';
  const spacing = padded && [styles.padded, hasLargeTitle && styles.belowLargeTitle, !footer && clearOfTabs];
  const backgroundColor = getColorStyle(backgrounds[background]);

  return (
    <View testID={testID} style={[styles.whole, { backgroundColor, paddingBottom }]}>
      <ScreenHeader {...top} />
      <Body scroll={scroll} list={list} spacing={spacing} hasEdge={top.header !== 'none'}>
        {children}
      </Body>
      {!!footer && <View style={[styles.footer, clearOfTabs]}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  growing: { flexGrow: 1 },
  gap: { gap: SpacerSize.FOUR },
  padded: { padding: pageMargin, gap: SpacerSize.FOUR },
  belowLargeTitle: { paddingTop: 0 },
  clearOfTabs: { paddingBottom: pageMargin + barOverlap },
  footer: { paddingHorizontal: pageMargin, paddingVertical: SpacerSize.FOUR, gap: SpacerSize.THREE },
});
