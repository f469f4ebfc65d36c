/*
 * Draws one toast: a frame, a bordered box, then an optional glyph, title, description and cross.
 * The options are those given to `show`, while `shown` and `look` are added by the host that
 * renders it. A press on the message goes straight to the caller's handler; the cross goes through
 * the toaster of the context first, so it hides the toast the same way as a screen that calls
 * `hide`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { fill } from '../helpers/fill';
import { spoken } from '../helpers/spoken';
import { messageLook, type StatusState } from '../helpers/status';
import { IconName } from '../icons/iconNames';
import { t } from '../wording.fr';
import { Glyph } from './Glyph';
import { Headline } from './Headline';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { ToasterContext, type ToasterOptions, type ToastLook } from './ToasterContext';

interface ToastProps extends ToasterOptions {
  /** Once hidden, it stays drawn outside the screen: nobody may read or reach it there. */
  shown: boolean;
  look?: ToastLook;
}

export function Toast({ title, description, iconName, alert, onClick, closable, ...props }: ToastProps) {
  const { position, shown, look } = props;
  const { hide } = useContext(ToasterContext);
  // A `look` settles all three colours; without one, `alert` is read as a state. The cast checks
  // nothing, so any text or undefined may reach `messageLook`.
  const { edge, iconColor, tint } = look?.colorsOf(alert) ?? messageLook(alert as StatusState);
  const heading = look?.headline ? (
    <Headline role="none">{title}</Headline>
  ) : (
    <Text level="ONE" typo="has-text-weight-semibold">
      {title}
    </Text>
  );
  // Each `!!` matters because `title` and `description` may be any node: a bare 0 would land in a
  // View as text outside a Text, which React Native refuses.
  const message = (
    <>
      {!!iconName && (
        <Glyph name={iconName} size={20} color={iconColor} style={!look?.headline && styles.icon} />
      )}
      <View style={styles.words}>
        {!!title && heading}
        {!!description && <Text level={look?.headline ? 'THREE' : 'TWO'}>{description}</Text>}
      </View>
    </>
  );
  // While hidden, the message is a plain View and the cross has no handler, so neither can be
  // pressed off screen.
  return (
    <View style={[styles.frame, position !== 'BOTTOM' && styles.overHeader]}>
      <View
        {...spoken}
        aria-hidden={!shown}
        testID="toast"
        style={[styles.toast, { borderColor: edge }, fill(tint)]}
      >
        {onClick && shown ? (
          <Pressable onClick={onClick} style={styles.message}>
            {message}
          </Pressable>
        ) : (
          <View style={styles.message}>{message}</View>
        )}
        {closable && (
          <Icon
            name={IconName.TIMES}
            accessibilityLabel={t('common.close')}
            testId="toast-close"
            onClick={
              shown
                ? (event) => {
                    // Hiding comes first: a toast that `closable` shows in turn is then the last
                    // one set. The other way round, `hide` would wipe it out.
                    hide();
                    closable(event);
                  }
                : undefined
            }
          />
        )}
      </View>
    </View>
  );
}

/**
 * The frame spans the whole width, so `box-none` lets presses beside the toast reach the screen
 * below.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: 24, paddingBottom: 24, pointerEvents: 'box-none' },
  // The screen's way back must not peep out beside it.
  overHeader: { paddingHorizontal: 12 },
  toast: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    boxShadow: '0 2px 12px rgba(37, 70, 95, 0.2)',
  },
  message: { flex: 1, flexDirection: 'row', gap: 10 },
  icon: { marginTop: 2 },
  words: { flex: 1, gap: 4 },
});
