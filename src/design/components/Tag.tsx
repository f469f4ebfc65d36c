import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { readable } from '../helpers/readable';
import { slopFor } from '../helpers/touch';
import { IconName } from '../icons/iconNames';
import { members } from '../members';
import { getColorStyle, type ColorToken } from '../theme';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

export const TagVariant = members('SUCCESS', 'INFO', 'WARNING', 'ERROR');
export type TagVariant = keyof typeof TagVariant;

export interface TagProps extends ViewProps {
  label?: string;
  variant?: ColorToken;
  small?: boolean;
  iconName?: string;
  /** A white pill with its label in the colour of the variant. */
  inverted?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
  /** Draws a cross that calls it, in place of the icon and of the press on the whole. */
  onDelete?: (event: GestureResponderEvent) => void;
}

/** A pill, lightly tinted. */
export function Tag({ label, variant = 'MAIN', small, iconName, inverted, ...props }: TagProps) {
  const { onClick, onDelete, style, ...rest } = props;
  const color = getColorStyle(variant) ? variant : 'MAIN';
  const front = readable(color);
  const background = inverted ? getColorStyle('WHITE') : `${getColorStyle(color)}20`;
  const look = [styles.tag, { backgroundColor: background, gap: small ? 4 : 8 }, style];
  const content = (
    <>
      {!!iconName && !onDelete && <Icon name={iconName} size={small ? 'smaller' : 'small'} color={front} />}
      <Text
        level={small ? 'THREE' : 'ONE'}
        typo={['has-text-weight-medium', 'has-text-centered']}
        style={[styles.label, inverted && { color: getColorStyle(front) }]}
      >
        {label}
      </Text>
      {onDelete && (
        <Icon
          name={IconName.TIMES}
          color={inverted ? front : 'MAIN'}
          onClick={onDelete}
          accessibilityLabel={t('design.remove', { label: label ?? '' })}
        />
      )}
    </>
  );
  if (!onClick || onDelete) {
    return (
      <View style={look} {...rest}>
        {content}
      </View>
    );
  }
  return (
    <Pressable onClick={onClick} slop={slopFor(small ? 26 : 32)} style={look} {...rest}>
      {content}
    </Pressable>
  );
}

Tag.displayName = 'Tag';

export function TagList({ style, ...rest }: ViewProps) {
  return <View style={[styles.list, style]} {...rest} />;
}

TagList.displayName = 'TagList';

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 15,
  },
  label: { flexShrink: 1, alignSelf: 'center' },
  list: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
