import { StyleSheet, View, type ViewProps } from 'react-native';

import { asText } from '../helpers/asText';
import { IconName } from '../icons/iconNames';
import { t } from '../wording.fr';
import { AutoLayout } from './AutoLayout';
import { Icon } from './Icon';
import { ModalScroll, ModalSheet, type ModalSheetProps } from './ModalSheet';
import { Title } from './Title';

export interface ModalProps extends Pick<
  ModalSheetProps,
  'children' | 'active' | 'onModalHide' | 'bottom' | 'swipable' | 'testId'
> {
  title?: string;
  /** Someone wants it closed. It stays until `active` is false; only a swipe down also hides it. */
  onClose?: () => void;
  hideCloseButton?: boolean;
  /** Says the same as `bottom`. */
  panel?: boolean;
}

export function Modal({ children, title, hideCloseButton, panel, onClose, ...sheet }: ModalProps) {
  const ask = () => onClose?.();
  return (
    <ModalSheet {...sheet} bottom={sheet.bottom ?? panel} padding={[16, 16]} onClose={ask} aria-label={title}>
      <Header title={title} onClose={hideCloseButton ? undefined : ask} />
      {children}
    </ModalSheet>
  );
}

Modal.displayName = 'Modal';

function Header({ title, onClose }: Pick<ModalProps, 'title' | 'onClose'>) {
  return (
    <View style={styles.header}>
      {!!title && (
        <Title level="THREE" style={styles.title}>
          {title}
        </Title>
      )}
      {onClose && (
        <Icon
          name={IconName.TIMES}
          onClick={onClose}
          accessibilityLabel={t('common.close')}
          testId="modal-close"
        />
      )}
    </View>
  );
}

/** The content of a dialog. It scrolls when it is higher than the screen leaves room for. */
export function ModalBody({ children, style, ...rest }: ViewProps) {
  return (
    <ModalScroll>
      <View style={[styles.content, style]} {...rest}>
        {asText(children)}
      </View>
    </ModalScroll>
  );
}

ModalBody.displayName = 'ModalBody';

/** The buttons of a dialog, below its content and always in sight. */
export function ModalFooter({ children, style, ...rest }: ViewProps) {
  return (
    <View style={[styles.footer, style]} {...rest}>
      <AutoLayout>{asText(children)}</AutoLayout>
    </View>
  );
}

ModalFooter.displayName = 'ModalFooter';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 8,
  },
  title: { flex: 1 },
  content: { paddingHorizontal: 24, paddingVertical: 8 },
  footer: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 8 },
});
