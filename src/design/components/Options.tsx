import { useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { slopFor } from '../helpers/touch';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { Glyph } from './Glyph';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

/** Where the icon of an item stands: behind its label, or above it. */
export const OptionsItemVariant = { ICON: 'icon', MULTILINE: 'multiline' } as const;
export type OptionsItemVariant = (typeof OptionsItemVariant)[keyof typeof OptionsItemVariant];

export function Options(props: ViewProps) {
  return <View role="group" style={styles.group} {...props} />;
}

Options.displayName = 'Options';

interface OptionChange {
  optionId: string;
  optionValue: string;
  optionName: string;
  /** The state that the press asks for, or whether nothing was chosen yet. */
  optionChecked: boolean;
}

interface OptionsItemProps extends Omit<PressableProps, 'children' | 'onClick' | 'disabled'> {
  name?: string;
  value?: string;
  /** What the screen holds as chosen: one value, or a list where several may be. */
  checked?: string | string[];
  label?: string;
  description?: string;
  iconName?: string;
  variant?: OptionsItemVariant;
  /** The least height of an item whose icon stands above its label. */
  multilineHeight?: number;
  /** Fills the box that holds it. */
  fullwidth?: boolean;
  disabled?: boolean;
  /** Looks as usual, and ignores presses. */
  readonly?: boolean;
  /** A press reports whether nothing was chosen yet, in place of the state that it asks for. */
  reportsFirst?: boolean;
  /** Both hear of each press, in this order. */
  onClick?: (change: OptionChange) => void;
  onChange?: (change: OptionChange) => void;
}

/** A small framed choice; a press only asks the screen for it. */
export function OptionsItem({
  id,
  name = '',
  value,
  checked,
  label,
  description,
  ...props
}: OptionsItemProps) {
  const {
    iconName,
    variant,
    multilineHeight,
    fullwidth,
    readonly,
    reportsFirst,
    onClick,
    onChange,
    ...rest
  } = props;
  const ownId = useId();
  const single = typeof checked === 'string';
  const chosen = value !== undefined && [checked].flat().includes(value);
  const token = rest.disabled ? 'GREY' : chosen ? 'INFO' : 'TERTIARY';
  const color = getColorStyle(token);
  const tall = variant === 'multiline' && !!iconName;

  function press() {
    if (readonly) return;
    const change = {
      optionId: id ?? ownId,
      optionValue: value ?? '',
      optionName: name,
      optionChecked: reportsFirst ? !checked : !chosen,
    };
    onClick?.(change);
    onChange?.(change);
  }

  return (
    <Pressable
      role={single ? 'radio' : 'checkbox'}
      aria-checked={chosen}
      aria-label={[label, description].filter(Boolean).join(', ') || undefined}
      slop={slopFor(35)}
      onClick={press}
      style={[
        styles.item,
        !!description && styles.described,
        tall && [styles.tall, { minHeight: multilineHeight }],
        fullwidth && styles.full,
        { borderColor: color },
      ]}
      {...rest}
    >
      <View style={tall ? styles.column : styles.row}>
        <View style={[styles.mark, single && styles.round, tall && styles.pinned, { borderColor: color }]}>
          {chosen && <Glyph name={IconName.CHECK} size={12} color={color} />}
        </View>
        {tall && <Icon name={iconName} size="medium" color={token} />}
        <Text typo="has-text-centered" style={[styles.label, { color }]}>
          {label}
        </Text>
        {variant === 'icon' && !!iconName && <Icon name={iconName} size="small" color={token} />}
      </View>
      {!!description && (
        <Text typo="has-text-centered" style={[styles.description, { color }]}>
          {description}
        </Text>
      )}
    </Pressable>
  );
}

OptionsItem.displayName = 'OptionsItem';

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', width: '100%', rowGap: 10 },
  item: {
    minHeight: 35,
    maxWidth: '100%',
    justifyContent: 'center',
    marginRight: 10,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
  },
  described: { minHeight: 55 },
  tall: { width: 127, justifyContent: 'flex-start' },
  full: { width: '100%', flexGrow: 1, marginRight: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { alignItems: 'center', gap: 8, paddingTop: 8 },
  mark: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
  round: { borderRadius: 10 },
  pinned: { position: 'absolute', top: 2, left: 0 },
  label: { flexShrink: 1 },
  description: { fontSize: 11, lineHeight: 16 },
});
