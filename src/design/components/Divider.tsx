import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

/** What it doesn't name goes to its lines. */
interface DividerProps extends ViewProps {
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

export function Divider({
  content,
  iconName,
  marginless,
  unboxed,
  color,
  backgroundColor,
  textColor,
  testId,
  children: _children,
  ...rest
}: DividerProps) {
  if (!content && !iconName) {
    const stretched = (marginless || unboxed) && styles.stretched;
    return <View testID={testId} {...rest} style={[styles.plain, stretched, rest.style]} />;
  }
  const line = <View {...rest} style={[styles.line, fill(color), rest.style]} />;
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
