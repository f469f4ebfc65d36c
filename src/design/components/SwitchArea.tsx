import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { slopFor } from '../helpers/touch';
import { Pressable } from './Pressable';

export interface SwitchAreaProps {
  /** The platform's switch, which answers the presses on itself. */
  children: ReactNode;
  disabled?: boolean;
  toggle: () => void;
}

/** The platform's switch is small: presses close to it count as well. */
export function SwitchArea({ children, disabled, toggle }: SwitchAreaProps) {
  return (
    <Pressable
      role="none"
      accessible={false}
      focusable={false}
      dim={1}
      slop={slopFor(24)}
      disabled={disabled}
      onClick={toggle}
      style={styles.place}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'flex-start' } });
