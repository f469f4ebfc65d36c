import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { asText } from '../helpers/asText';
import { wrapText } from '../helpers/content';
import { spoken } from '../helpers/spoken';
import { IconName } from '../icons/iconNames';
import type { ColorToken } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';
import { Title } from './Title';

export const InfoBlockStatus = { SUCCESS: 'success', WARNING: 'warning', ERROR: 'error' } as const;
export type InfoBlockStatus = (typeof InfoBlockStatus)[keyof typeof InfoBlockStatus];

/** What happened, in words, and what to do about it: a header, a content and an action under one another. */
export function InfoBlock({ children, style, ...rest }: ViewProps) {
  return (
    <View style={[styles.block, style]} {...rest}>
      {asText(children)}
    </View>
  );
}

InfoBlock.displayName = 'InfoBlock';

const looks = new Map<string, [icon: IconName, color: ColorToken]>([
  ['success', [IconName.CHECK_CIRCLE, 'SUCCESS']],
  ['warning', [IconName.EXCLAMATION_CIRCLE, 'WARNING']],
  ['error', [IconName.TIMES_CIRCLE, 'ERROR']],
]);
const information: [icon: IconName, color: ColorToken] = [IconName.INFOS_CIRCLE, 'SECONDARY'];

interface InfoBlockHeaderProps extends ViewProps {
  /** The title. */
  children?: ReactNode;
  status?: InfoBlockStatus;
  /** Takes the place of the status icon: an element, or an icon's name. */
  customIcon?: ReactNode;
  /** The status icon of a header without a status, and its colour. */
  otherwise?: typeof information;
}

export function InfoBlockHeader({
  children,
  status,
  customIcon,
  otherwise = information,
  style,
  ...rest
}: InfoBlockHeaderProps) {
  const [icon, color] = looks.get(status ?? '') ?? otherwise;
  return (
    <View style={[styles.header, style]} {...(status && spoken)} {...rest}>
      {customIcon ? (
        wrapText(customIcon, (name) => <Icon name={name} color={color} />)
      ) : (
        <Icon name={icon} color={color} />
      )}
      <Title level="THREE" typo="has-text-centered">
        {children}
      </Title>
    </View>
  );
}

InfoBlockHeader.displayName = 'InfoBlockHeader';

export function InfoBlockContent({ children, style, ...rest }: ViewProps) {
  return (
    <View style={[styles.full, style]} {...rest}>
      {wrapText(children, (text) => (
        <Text typo="has-text-centered">{text}</Text>
      ))}
    </View>
  );
}

InfoBlockContent.displayName = 'InfoBlockContent';

export function InfoBlockAction({ children, style, ...rest }: ViewProps) {
  return (
    <View style={[styles.full, style]} {...rest}>
      {asText(children)}
    </View>
  );
}

InfoBlockAction.displayName = 'InfoBlockAction';

const styles = StyleSheet.create({
  block: { width: '100%', gap: 16 },
  header: { width: '100%', alignItems: 'center', gap: 6, paddingBottom: 6 },
  full: { width: '100%' },
});
