import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Column, Columns, Icon, IconName, IconSize, Spacer, SpacerSize, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

import { HeaderTitleNav } from './HeaderTitleNav';
import { t } from '../wording.fr';

interface HeaderProps {
  title?: string;
  /** Null where there is no way back. */
  goBack: (() => void) | null;
  /** The picture of the control that closes the screen. */
  icon?: string;
  closeTestID?: string;
  /** A second control. It stands after the title. */
  leftIcon?: string | null;
  leftOnClick?: () => void;
  /** What the second control is called for those who don't see it. */
  leftLabel?: string;
  /** A second control of any other kind. */
  action?: ReactNode;
}

/** A control that leaves, and a centred title: the top of the web view, and of a `Screen` with a bar. */
export function Header({ title = '', goBack, icon = IconName.TIMES, closeTestID, ...second }: HeaderProps) {
  const { leftIcon, leftOnClick, leftLabel, action } = second;
  return (
    <View style={styles.header}>
      <Spacer size={SpacerSize.THREE} />
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column size={1} narrow>
          {goBack ? (
            <Icon
              name={icon}
              size={IconSize.MEDIUM}
              onClick={() => goBack()}
              testId={['Header.goBackIcon', closeTestID].filter(Boolean).join('_')}
              accessibilityLabel={t(icon === IconName.TIMES ? 'common.close' : 'common.back')}
            />
          ) : (
            <Icon size={IconSize.MEDIUM} />
          )}
        </Column>
        <Column style={leftIcon == null && !action && styles.centered}>
          {!!title && <HeaderTitleNav title={title} />}
        </Column>
        {leftIcon != null && (
          <Column size={1} narrow>
            <Icon name={leftIcon} onClick={() => leftOnClick?.()} accessibilityLabel={leftLabel} />
          </Column>
        )}
        {!!action && (
          <Column narrow style={styles.action}>
            {action}
          </Column>
        )}
      </Columns>
    </View>
  );
}

const edge = 10;

const styles = StyleSheet.create({
  // As high as a stack's own header, with its control in the same place.
  header: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: edge,
    paddingBottom: SpacerSize.THREE,
  },
  // As much room as the control on the other side takes.
  centered: { paddingRight: 38 },
  // It ends where the page's content does.
  action: { marginRight: pageMargin - edge },
});
