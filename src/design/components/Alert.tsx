import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';

import { wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { statusLooks, type StatusState } from '../helpers/status';
import { getColorStyle } from '../theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

export interface AlertProps {
  status?: StatusState;
  title?: string;
  description?: ReactNode;
  /** In place of the icon of the status. */
  iconName?: string;
  /** Only `false` hides it. */
  display?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A message in the page, coloured by its status. */
export function Alert({ status = 'INFO', title, description, display = true, ...props }: AlertProps) {
  if (!display) return null;
  const { iconName, onClick, style, testId } = props;
  const { color, tint, icon } = statusLooks[status];
  const look = [styles.box, { borderColor: getColorStyle(color) }, fill(tint), style];
  const content = (
    <>
      <Icon name={iconName ?? icon} color={color} style={styles.icon} />
      <View style={styles.words}>
        {!!title && (
          <Text level="ONE" typo="has-text-weight-semibold">
            {title}
          </Text>
        )}
        {wrapText(description, (text) => (
          <Text>{text}</Text>
        ))}
      </View>
    </>
  );
  if (onClick) {
    return (
      <Pressable role="link" onClick={onClick} testID={testId} style={look}>
        {content}
      </Pressable>
    );
  }
  // Errors are spoken as soon as they appear.
  const speech = status === 'ERROR' && ({ role: 'alert', 'aria-live': 'polite' } as const);
  return (
    <View {...speech} testID={testId} style={look}>
      {content}
    </View>
  );
}

Alert.displayName = 'Alert';

const styles = StyleSheet.create({
  box: {
    width: '100%',
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
  },
  icon: { marginTop: 2 },
  words: { flex: 1, gap: 4 },
});
