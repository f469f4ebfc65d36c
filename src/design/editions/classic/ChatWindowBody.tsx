import { useEffect, useRef } from 'react';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { AutoLayout, type SpacingRule } from '../../components/AutoLayout';
import { asText } from '../../helpers/asText';
import { live } from '../../helpers/spoken';
import { getColorStyle } from '../../theme';
import { Loader } from './Loader';

/** Messages bring their own gap, which says whether they belong together. */
const gaps: SpacingRule[] = [['INSERT_SPACE_BETWEEN', 'ChatWindowMessage', 'default', 0]];

/** How far above the end still counts as the end, in points. */
const slack = 24;

/**
 * Follows the conversation to its end, for every new message. Whoever has scrolled up to an earlier one stays there when
 * that grows, or the keyboard opens.
 */
function useFollowedEnd(newest: unknown) {
  const list = useRef<ScrollView>(null);
  const isFollowed = useRef(true);
  const lastPlace = useRef(0);
  useEffect(() => {
    isFollowed.current = true;
    list.current?.scrollToEnd({ animated: true });
  }, [newest]);

  const follow = () => {
    if (isFollowed.current) list.current?.scrollToEnd({ animated: true });
  };
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - layoutMeasurement.height - contentOffset.y;
    // On the way to the end, it is followed already.
    if (left <= slack) isFollowed.current = true;
    else if (contentOffset.y < lastPlace.current) isFollowed.current = false;
    lastPlace.current = contentOffset.y;
  }
  return { ref: list, onScroll, scrollEventThrottle: 16, onContentSizeChange: follow, onLayout: follow };
}

interface ChatWindowBodyProps {
  isLoading?: boolean;
  /** What changes with every new message alone, where the others change too, as when one is sent or fails. */
  newest?: unknown;
}

/** The conversation: it keeps its latest message in sight. */
export function ChatWindowBody({ children, isLoading, newest }: PropsWithChildren<ChatWindowBodyProps>) {
  const following = useFollowedEnd(newest ?? children);
  return (
    <ScrollView
      {...following}
      testID="chat-body"
      style={styles.body}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {isLoading ? (
        <View style={styles.waiting}>
          <Loader />
        </View>
      ) : (
        <View role="log" {...live}>
          <AutoLayout matrix={gaps}>{asText(children)}</AutoLayout>
        </View>
      )}
    </ScrollView>
  );
}

ChatWindowBody.displayName = 'ChatWindowBody';

const styles = StyleSheet.create({
  body: { width: '100%', backgroundColor: getColorStyle('GREY10') },
  content: { flexGrow: 1, justifyContent: 'flex-end', padding: 24, paddingBottom: 46 },
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
