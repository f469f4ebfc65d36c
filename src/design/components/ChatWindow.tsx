import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { asText } from '../helpers/asText';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

type Press = (event: GestureResponderEvent) => void;

interface ChatWindowProps extends PropsWithChildren {
  /** Only `false` hides it. What it holds stays mounted. */
  active?: boolean;
  /** The keyboard covers the system's bar, so the window keeps no room for that. */
  aboveKeyboard?: boolean;
}

/** The frame of a chat: a header, then a body with its footer, or a menu. The root makes room for the keyboard. */
export const ChatWindow = ({ children, active, aboveKeyboard }: ChatWindowProps) => (
  <SafeAreaView
    edges={aboveKeyboard ? ['top', 'left', 'right'] : undefined}
    style={[styles.window, active === false && styles.hidden]}
  >
    {asText(children)}
  </SafeAreaView>
);

ChatWindow.displayName = 'ChatWindow';

interface ChatWindowHeaderProps extends PropsWithChildren {
  iconLeft?: string;
  onReturnBack?: Press;
  iconRight?: string;
  onOpenSubMenu?: Press;
}

export function ChatWindowHeader({ children, iconLeft, iconRight, ...presses }: ChatWindowHeaderProps) {
  const leave = t(iconLeft === IconName.TIMES ? 'common.close' : 'common.back');
  return (
    <View style={styles.header}>
      <Corner icon={iconLeft} label={leave} onClick={presses.onReturnBack} />
      <Text
        role="heading"
        level="TWO"
        typo={['has-text-weight-semibold', 'has-text-centered']}
        style={styles.growing}
      >
        {children}
      </Text>
      <Corner icon={iconRight} label={t('design.chat.menu')} onClick={presses.onOpenSubMenu} />
    </View>
  );
}

ChatWindowHeader.displayName = 'ChatWindowHeader';

/** An empty corner keeps its place, so that the title stays in the middle. */
function Corner({ icon, label, onClick }: { icon?: string; label: string; onClick?: Press }) {
  const picture = !!icon && <Icon name={icon} />;
  if (!onClick) return <View style={styles.corner}>{picture}</View>;
  return (
    <Pressable aria-label={label} onClick={onClick} style={styles.corner}>
      {picture}
    </Pressable>
  );
}

export const ChatWindowMenu = ({ children }: PropsWithChildren) => (
  <ScrollView style={styles.menu} contentContainerStyle={styles.entries}>
    {asText(children)}
  </ScrollView>
);

ChatWindowMenu.displayName = 'ChatWindowMenu';

const backgroundColor = getColorStyle('WHITE');

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor },
  hidden: { display: 'none' },
  growing: { flex: 1 },
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 22,
    backgroundColor,
    // Its shadow falls on what follows.
    zIndex: 1,
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.2)',
  },
  corner: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  menu: { flex: 1, marginTop: 10, backgroundColor },
  entries: { padding: 16 },
});
