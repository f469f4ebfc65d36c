/*
 * Stacks an optional large icon above a centred heading in one padded column. The children go
 * through `wrapText` together with a function that sets text in a `Title` of level THREE; the icon
 * is left out when `iconName` is missing or empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/Icon';
import { Title } from '../../components/Title';
import { wrapText } from '../../helpers/content';
import type { ColorToken } from '../../theme';

interface ModalTitleProps {
  children?: ReactNode;
  iconName?: string;
  iconColor?: ColorToken;
}

/** Heads a dialog whose content is the caller's own. */
export const ModalTitle = ({ children, iconName, iconColor }: ModalTitleProps) => (
  <View style={styles.title}>
    {!!iconName && <Icon name={iconName} size="large" color={iconColor} />}
    {wrapText(children, (text) => (
      <Title level="THREE" typo="has-text-centered">
        {text}
      </Title>
    ))}
  </View>
);

ModalTitle.displayName = 'ModalTitle';

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 10, paddingHorizontal: 24, paddingVertical: 8 },
});
