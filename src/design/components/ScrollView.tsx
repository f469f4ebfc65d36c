import { useEffect, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  ScrollView as NativeScrollView,
  StyleSheet,
  View,
  type ScrollViewProps as NativeScrollViewProps,
} from 'react-native';

import { asText } from '../helpers/asText';
import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';
import { PullToRefresh } from './PullToRefresh';

export const ScrollDirectionEnum = members('HORIZONTAL', 'VERTICAL');
export type ScrollDirectionEnum = keyof typeof ScrollDirectionEnum;

/** How long a pull shows its sign, in milliseconds, however long the refreshing takes. */
const refreshTime = 2000;

export interface ScrollViewProps extends Omit<NativeScrollViewProps, 'centerContent' | 'refreshControl'> {
  /** Lets the content be pulled beyond its ends. */
  bounce?: boolean;
  /** Centres content that is lower than the view. */
  centerContent?: boolean;
  /** Stands at the bottom of the view, or below longer content. */
  footer?: ReactNode;
  /** A pull at the top calls `onRefresh`. */
  refresh?: boolean;
  onRefresh?: () => void;
  refreshControlColor?: ColorToken;
  scrollDirection?: ScrollDirectionEnum;
  /** Its test id. */
  id?: string;
  ref?: Ref<NativeScrollView>;
}

export function ScrollView({
  children,
  centerContent,
  footer,
  refresh,
  onRefresh,
  ...props
}: ScrollViewProps) {
  const { bounce, refreshControlColor = 'MAIN', scrollDirection, id, ...rest } = props;
  const [refreshing, startRefreshing] = useRefreshing(onRefresh);
  const fills = centerContent || !!footer;
  return (
    <NativeScrollView
      testID={id}
      horizontal={scrollDirection === 'HORIZONTAL'}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      bounces={!!bounce}
      overScrollMode={bounce ? 'always' : 'never'}
      // A button answers the first press, even while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      refreshControl={
        refresh ? (
          <PullToRefresh
            refreshing={refreshing}
            onRefresh={startRefreshing}
            color={getColorStyle(refreshControlColor)}
          />
        ) : undefined
      }
      {...rest}
    >
      {fills ? <View style={[styles.filling, centerContent && styles.centered]}>{children}</View> : children}
      {asText(footer)}
    </NativeScrollView>
  );
}

ScrollView.displayName = 'ScrollView';

function useRefreshing(onRefresh?: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const start = () => {
    setRefreshing(true);
    timer.current = setTimeout(() => setRefreshing(false), refreshTime);
    onRefresh?.();
  };
  return [refreshing, start] as const;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  filling: { flexGrow: 1 },
  centered: { justifyContent: 'center' },
});
