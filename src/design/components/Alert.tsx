import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';

import { asText } from '../helpers/asText';
import { fill } from '../helpers/fill';
import { spoken } from '../helpers/spoken';
import { messageLook, statusLook, type MessageLook, type StatusState } from '../helpers/status';
import { Glyph } from './Glyph';
import { Pressable } from './Pressable';
import { Text } from './Text';

export interface AlertProps {
  status?: StatusState;
  title?: string;
  description?: ReactNode;
  /** In place of the icon of the status. */
  iconName?: string;
  /** In place of the colours of the status. */
  colors?: MessageLook;
  /** It tells how something ended, as errors always do: a screen reader says it by itself. */
  isSpoken?: boolean;
  /** Only `false` hides it. */
  display?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A message in the page, coloured by its status. */
export function Alert({ status, title, description, display = true, ...props }: AlertProps) {
  if (!display) return null;
  const { iconName, isSpoken = status === 'ERROR', onClick, style, testId } = props;
  const { edge, iconColor, tint } = props.colors ?? messageLook(status);
  const look = [styles.box, { borderColor: edge }, fill(tint), style];
  const content = (
    <>
      <Glyph name={iconName || statusLook(status).icon} size={20} color={iconColor} style={styles.icon} />
      <View style={styles.words}>
        {!!title && (
          <Text level="ONE" typo="has-text-weight-semibold">
            {title}
          </Text>
        )}
        {description ? asText(description) : null}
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
  return (
    <View {...(isSpoken && spoken)} testID={testId} style={look}>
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
