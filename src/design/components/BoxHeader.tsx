import { StyleSheet, View, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import type { ColorToken } from '../theme';
import { Text } from './Text';

interface BoxHeaderProps extends ViewProps {
  color?: ColorToken;
  /** Where the texts stand from top to bottom: centred, at the bottom, or else at the top. */
  centered?: boolean;
  pulledRight?: boolean;
  /** At the top, as without it. */
  pulledLeft?: boolean;
  /** The three above place the texts from side to side instead. */
  across?: boolean;
  /** A short text at the end of the band. */
  help?: string;
}

/** The coloured band at the top of a `Box`. */
export function BoxHeader({ color = 'TERTIARY', help, children, ...props }: BoxHeaderProps) {
  const { centered, pulledRight, across, ...rest } = props;
  const place = centered ? 'center' : pulledRight ? 'flex-end' : 'flex-start';
  return (
    <View
      style={[
        styles.band,
        fill(color),
        across ? [styles.even, { justifyContent: place }] : { alignItems: place },
      ]}
      {...rest}
    >
      {wrapText(children, (text) => (
        <Text inverted typo="has-text-weight-semibold" style={styles.title}>
          {text}
        </Text>
      ))}
      {!!help && (
        <Text inverted typo="has-text-weight-semibold" style={styles.help}>
          {help}
        </Text>
      )}
    </View>
  );
}

BoxHeader.displayName = 'BoxHeader';

const styles = StyleSheet.create({
  band: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    padding: 10,
    paddingLeft: 16,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  even: { paddingLeft: 10 },
  title: { flexShrink: 1, alignSelf: 'auto', fontSize: 15, lineHeight: 20 },
  help: { alignSelf: 'center', fontSize: 12, lineHeight: 15 },
});
