/*
 * Draws a notice as a tinted panel, a card or a deletable notification. `Notification` chooses
 * between `Panel` and `Card` from `info`, `title` and `description`, and may wrap the result in a
 * pressable link. `Card` then decides whether it has an ending, and hands over to
 * `DeletableNotification` only when it has none. Both forms set their text through `Words`, and
 * nothing here keeps state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import {
  DeletableNotification,
  type DeletableNotificationProps,
} from '../../components/DeletableNotification';
import { Icon } from '../../components/Icon';
import { Pressable } from '../../components/Pressable';
import { Text } from '../../components/Text';
import { asText } from '../../helpers/asText';
import { callable } from '../../helpers/callable';
import { IconName } from '../../icons/iconNames';
import { getColorStyle } from '../../theme';
import { t } from '../../wording.fr';
import { getAlertIconName, getInfoColorStyle, type AlertState } from './alerts';
import { Button } from './Button';

type Press = (event: GestureResponderEvent) => void;

interface NotificationProps extends ViewProps, DeletableNotificationProps {
  description?: ReactNode;
  hasIcon?: boolean;
  /** A panel in the tint of `alert` in place of a card; `closable` gives it a cross. */
  info?: boolean;
  alert?: AlertState;
  closable?: Press;
  /** A card that ends in an arrow, or in a button with this label: either calls `buttonClick`. */
  arrow?: boolean;
  buttonContent?: ReactNode;
  buttonClick?: Press;
  onClick?: Press;
}

/** A notice, in the first form that its properties allow: a panel, a card that ends in something, a plain one. */
export function Notification({ onClick, ...props }: NotificationProps) {
  const { info, title, description } = props;
  // A panel with a description alone leaves here, ahead of the press wrapper below: it has neither
  // icon nor cross, and `onClick` has no effect on it.
  if (info && description && !title) return <Panel {...props} hasIcon={false} closable={undefined} />;
  // With `info` but neither title nor description, the notice is still a card.
  const notice = info && title ? <Panel {...props} /> : <Card {...props} />;
  return onClick ? (
    <Pressable role="link" onClick={onClick} style={styles.full}>
      {notice}
    </Pressable>
  ) : (
    notice
  );
}

Notification.displayName = 'Notification';

function Panel({ title, description, hasIcon = true, iconName, alert, closable, style }: NotificationProps) {
  const close = callable(closable);
  // Without an alert that has a tint of its own, the panel takes that of INFO.
  const backgroundColor = getInfoColorStyle(alert) || getInfoColorStyle('INFO');
  return (
    <View style={[styles.full, styles.panel, { backgroundColor }, style]}>
      <View style={styles.row}>
        {!!hasIcon && <Icon name={iconName || getAlertIconName(alert)} style={styles.icon} />}
        <Words title={title} description={description} bold />
        {close && (
          <Icon
            name={IconName.TIMES}
            accessibilityLabel={t('common.close')}
            onClick={close}
            style={styles.icon}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The first four properties are taken off so that they do not travel with `rest` to the `View`,
 * which has no use for them.
 */
function Card({
  info: _info,
  alert: _alert,
  closable: _closable,
  children: _children,
  ...props
}: NotificationProps) {
  const { title, description, hasIcon = true, iconName, deletable, read, ...others } = props;
  const { arrow, buttonContent, buttonClick, ...rest } = others;
  const press = callable(buttonClick);
  // An ending needs a title, and the arrow wins over the button when both are given. The arrow is
  // labelled with the title only if there is a press to announce. A card with an ending also drops
  // its description and centres its row.
  const end = !title ? undefined : arrow ? (
    <Icon name={IconName.ARROW_RIGHT} onClick={press} accessibilityLabel={press && title} />
  ) : buttonContent ? (
    <View style={styles.button}>
      <Button variant="PRIMARY" onClick={press}>
        {buttonContent}
      </Button>
    </View>
  ) : undefined;
  // An ending takes precedence over `deletable`: a titled card with an arrow stays a plain card.
  // Only these four properties go on, so a description is not passed along.
  if (!end && deletable)
    return <DeletableNotification title={title} iconName={iconName} deletable={deletable} read={read} />;
  // `rest` comes after `style`, so a `style` from the caller takes the place of the card's own,
  // whereas `Panel` adds it to its list.
  return (
    <View style={[styles.full, styles.card]} {...rest}>
      <View style={[styles.row, end && styles.centered]}>
        {!!hasIcon && <Icon name={iconName || IconName.BELL} style={!end && styles.icon} />}
        <Words title={title} description={end ? undefined : description} />
        {end}
      </View>
    </View>
  );
}

const Words = ({ title, description, bold }: NotificationProps & { bold?: boolean }) => (
  <View style={styles.words}>
    {!!title && (
      <Text level="ONE" typo={[bold && 'has-text-weight-semibold']}>
        {title}
      </Text>
    )}
    {!!description && asText(description)}
  </View>
);

const styles = StyleSheet.create({
  full: { width: '100%' },
  panel: { paddingVertical: 10, paddingHorizontal: 12, borderRadius: 6 },
  card: {
    padding: 16,
    borderRadius: 6,
    backgroundColor: getColorStyle('WHITE'),
    boxShadow: '0 1px 2.22px rgba(0, 0, 0, 0.33)',
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  centered: { alignItems: 'center' },
  // Level with the first line of the words.
  icon: { marginTop: 2 },
  words: { flex: 1, gap: 4 },
  button: { maxWidth: '45%' },
});
