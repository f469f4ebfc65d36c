import { StyleSheet, type GestureResponderEvent } from 'react-native';

import { fonts, getColorStyle } from '../theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface FabProps {
  iconName?: string;
  /** The label, shown by an extended button. */
  children?: string;
  extended?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  /** What a button says that shows no label. */
  accessibilityLabel?: string;
  /** Its distances from the edges of the parent; without any, it stands among its neighbours. */
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
}

/** A button that floats above the content. */
export function Fab({ iconName, children, extended, onClick, accessibilityLabel, ...offsets }: FabProps) {
  const { top, bottom, left, right } = offsets;
  const placed = {
    top: top || undefined,
    bottom: bottom || undefined,
    left: left || undefined,
    right: right || undefined,
  };
  return (
    <Pressable
      onClick={onClick}
      aria-label={accessibilityLabel ?? children}
      style={[
        styles.button,
        extended ? styles.extended : styles.round,
        Object.values(placed).some(Boolean) && [styles.placed, placed],
      ]}
    >
      <Icon name={iconName} size="medium" color="WHITE" />
      {extended && (
        <Text inverted style={styles.label}>
          {children}
        </Text>
      )}
    </Pressable>
  );
}

Fab.displayName = 'Fab';

const styles = StyleSheet.create({
  button: {
    zIndex: 999,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: getColorStyle('SECONDARY60'),
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.2)',
  },
  round: { width: 60 },
  extended: { alignSelf: 'flex-start', gap: 18, paddingHorizontal: 16 },
  placed: { position: 'absolute' },
  label: { alignSelf: 'center', fontFamily: fonts.bold, fontSize: 16, lineHeight: 20 },
});
