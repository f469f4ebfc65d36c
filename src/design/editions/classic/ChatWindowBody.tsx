import { useEffect, useRef, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AutoLayout, type SpacingRule } from '../../components/AutoLayout';
import { asText } from '../../helpers/asText';
import { getColorStyle } from '../../theme';
import { Loader } from './Loader';

/** Messages bring their own gap, which says whether they belong together. */
const gaps: SpacingRule[] = [['INSERT_SPACE_BETWEEN', 'ChatWindowMessage', 'default', 0]];

/** The conversation: it keeps its latest message in sight. */
export function ChatWindowBody({ children, isLoading }: PropsWithChildren<{ isLoading?: boolean }>) {
  const list = useRef<ScrollView>(null);
  const showLatest = () => list.current?.scrollToEnd({ animated: true });
  useEffect(() => {
    showLatest();
  }, [children]);
  return (
    <ScrollView
      ref={list}
      testID="chat-body"
      style={styles.body}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={showLatest}
      // The keyboard takes room from it.
      onLayout={showLatest}
    >
      {isLoading ? (
        <View style={styles.waiting}>
          <Loader />
        </View>
      ) : (
        <View role="log" aria-live="polite">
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
