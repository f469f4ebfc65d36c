import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Icon } from '../../components/Icon';
import { ModalScroll, ModalSheet, type ModalSheetProps } from '../../components/ModalSheet';
import { Pressable, type PressableProps } from '../../components/Pressable';
import { Text } from '../../components/Text';
import { asText } from '../../helpers/asText';
import { callable } from '../../helpers/callable';
import { wrapText } from '../../helpers/content';
import { useTouchDown } from '../../helpers/useTouchDown';
import { IconName } from '../../icons/iconNames';
import type { ColorToken } from '../../theme';
import { t } from '../../wording.fr';
import { Button } from './Button';

/** What a dialog and its button are on the design system's web pages. */
export const ModalCtaMarkup = { BUTTON: 'button', DIV: 'div', A: 'a' } as const;
export const ModalMarkup = {
  ...({ H1: 'h1', H2: 'h2', H3: 'h3', H4: 'h4', H5: 'h5', H6: 'h6', P: 'p', SPAN: 'span' } as const),
  ...ModalCtaMarkup,
};

type Press = (event: GestureResponderEvent) => void;

/** The body of a dialog that has no children. */
interface ReadyBodyProps extends Pick<ModalSheetProps, 'onClose'> {
  iconName?: string;
  iconColor?: ColorToken;
  title?: string;
  content?: ReactNode;
  /** The label and the press of the main button. */
  ctaContent?: ReactNode;
  ctaOnClick?: Press;
  /** Adds a button that cancels. */
  ctaCancelOnClick?: Press;
  /** The body reaches the edges of the sheet. */
  fullwidth?: boolean;
}

interface ModalProps extends ModalSheetProps, ReadyBodyProps {
  /** A cross above whatever the dialog holds. */
  closeIcon?: boolean;
  /** The label of a button in the page. It calls `onOpen`, and opens nothing by itself. */
  triggerContent?: ReactNode;
  onOpen?: Press;
  /** Whether `iconColor` counts. */
  tinted?: boolean;
}

export function Modal({ children, closeIcon, triggerContent, onOpen, tinted = true, ...props }: ModalProps) {
  const { iconName, iconColor, title, content, fullwidth, ...others } = props;
  const { ctaContent, ctaOnClick, ctaCancelOnClick, ...sheet } = others;
  const body = { iconName, title, content, fullwidth, ctaContent, ctaOnClick, ctaCancelOnClick };
  return (
    <>
      {!!triggerContent && <Button onClick={onOpen}>{triggerContent}</Button>}
      <ModalSheet aria-label={title} {...sheet} padding={[closeIcon ? 0 : 10, 0]}>
        {!!closeIcon && <Cross onClick={sheet.onClose} style={[styles.cross, styles.topCross]} />}
        <ModalScroll keyboardShouldPersistTaps="handled">
          {asText(children) ?? (
            <ReadyBody {...body} onClose={sheet.onClose} iconColor={tinted ? iconColor : undefined} />
          )}
        </ModalScroll>
      </ModalSheet>
    </>
  );
}

Modal.displayName = 'Modal';

const Cross = (props: PressableProps) => (
  <Pressable aria-label={t('common.close')} testID="modal-close" {...props}>
    <Icon name={IconName.TIMES} color="GREY" />
  </Pressable>
);

function ReadyBody({ iconName, iconColor, title, content, fullwidth, onClose, ...buttons }: ReadyBodyProps) {
  const cancel = callable(buttons.ctaCancelOnClick);
  const close = useTouchDown(onClose);
  return (
    <View style={!fullwidth && styles.inset}>
      <Cross {...close} style={[styles.cross, !fullwidth && styles.crossInInset]} />
      {!!iconName && (
        <Icon name={iconName} size="huge" color={iconColor} testId="modal-icon" style={styles.icon} />
      )}
      {!!title && (
        <Text role="heading" typo={['has-text-centered', 'has-text-weight-semibold']} style={styles.title}>
          {title}
        </Text>
      )}
      {!!content &&
        wrapText(content, (text) => (
          <Text typo="has-text-centered" style={styles.text}>
            {text}
          </Text>
        ))}
      {!!buttons.ctaContent && (
        <View style={styles.button}>
          <Button variant="PRIMARY" onClick={callable(buttons.ctaOnClick)}>
            {buttons.ctaContent}
          </Button>
        </View>
      )}
      {cancel && (
        <View style={styles.button}>
          <Button variant="SECONDARY" onClick={cancel}>
            {t('common.cancel')}
          </Button>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { padding: 17 },
  // As large as a finger needs; the margins put the picture where it would stand alone.
  cross: { alignSelf: 'flex-end', padding: 12 },
  topCross: { marginRight: 8 },
  crossInInset: { margin: -12, marginBottom: 0 },
  icon: { alignSelf: 'center', marginBottom: 30 },
  title: { fontSize: 21, lineHeight: 28 },
  text: { paddingTop: 10, fontSize: 15, lineHeight: 22 },
  button: { paddingTop: 15 },
});
