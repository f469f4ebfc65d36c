import { StyleSheet } from 'react-native';

import {
  Column,
  Columns,
  Icon,
  IconName,
  IconSize,
  Spacer,
  SpacerSize,
  Title,
  TitleLevels,
  View,
} from '@/design/app';

import { t } from '../wording.fr';

interface HeaderProps {
  title?: string;
  goBack: () => void;
  /** The picture of the control that closes the screen. */
  icon?: string;
  closeTestID?: string;
  /** A second control. It stands after the title. */
  leftIcon?: string | null;
  leftOnClick?: () => void;
  /** What the second control is called for those who don't see it. */
  leftLabel?: string;
}

/** The top of a screen that is shown as a modal. */
export function Header({ title = '', goBack, icon = IconName.TIMES, closeTestID, ...second }: HeaderProps) {
  const { leftIcon, leftOnClick, leftLabel } = second;
  return (
    <View style={styles.header}>
      <Spacer size={SpacerSize.THREE} />
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column size={1} narrow>
          <Icon
            name={icon}
            size={IconSize.MEDIUM}
            onClick={() => goBack()}
            testId={['Header.goBackIcon', closeTestID].filter(Boolean).join('_')}
            accessibilityLabel={t(icon === IconName.TIMES ? 'common.close' : 'common.back')}
          />
        </Column>
        <Column style={leftIcon == null && styles.centered}>
          <Title level={TitleLevels.FIVE} typo="has-text-centered">
            {title}
          </Title>
        </Column>
        {leftIcon != null && (
          <Column size={1} narrow>
            <Icon name={leftIcon} onClick={() => leftOnClick?.()} accessibilityLabel={leftLabel} />
          </Column>
        )}
      </Columns>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SpacerSize.FOUR, paddingBottom: SpacerSize.THREE },
  // As much room as the control on the other side takes.
  centered: { paddingRight: 38 },
});
