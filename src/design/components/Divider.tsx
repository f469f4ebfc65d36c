import { StyleSheet, View } from 'react-native';

import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

interface DividerProps {
  /** A text in the middle of the line. */
  content?: string;
  /** An icon in the middle of the line, where there is no text. */
  iconName?: string;
  /** Either of the two stretches a plain line across its parent. */
  marginless?: boolean;
  unboxed?: boolean;
  /** The colour of the lines beside a text or an icon. */
  color?: ColorToken;
  backgroundColor?: ColorToken;
  textColor?: ColorToken;
  testId?: string;
}

export function Divider(props: DividerProps) {
  const { content, iconName, marginless, unboxed, color, backgroundColor, textColor, testId } = props;
  if (!content && !iconName) {
    return <View testID={testId} style={[styles.plain, (marginless || unboxed) && styles.stretched]} />;
  }
  const line = <View style={[styles.line, fill(color)]} />;
  return (
    <View testID={testId} style={styles.row}>
      {line}
      <View style={[styles.middle, !!iconName && styles.badge, fill(backgroundColor)]}>
        {content ? (
          <Text typo="has-text-centered" style={textColor && { color: getColorStyle(textColor) }}>
            {content}
          </Text>
        ) : (
          <Icon name={iconName} color={textColor} />
        )}
      </View>
      {line}
    </View>
  );
}

Divider.displayName = 'Divider';

const grey = '#B3B3B3B3';

const styles = StyleSheet.create({
  plain: { width: '100%', height: 1, backgroundColor: grey },
  stretched: { alignSelf: 'stretch' },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flex: 1, height: 1, backgroundColor: grey },
  middle: { flexShrink: 1 },
  badge: { padding: 6, borderRadius: 50 },
});
