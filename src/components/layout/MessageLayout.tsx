import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, IconColor, IconName, IconSize, Spacer, SpacerSize, TesseraColor, Title } from '@/design/app';
import type { TitleLevels } from '@/design/app';

import { CenteredComponent } from './CenteredComponent';
import { CustomSection } from './CustomSection';

interface MessageLayoutProps {
  iconName?: string;
  iconColor?: IconColor;
  title?: string;
  titleLevel?: TitleLevels;
  /** Explains the title. */
  children?: ReactNode;
  /** What the customer can do. */
  buttons?: ReactNode;
}

/** A screen with one thing to say, in its middle, and the ways on at its foot. */
export function MessageLayout({
  title,
  titleLevel = 'THREE',
  children,
  buttons,
  ...icon
}: MessageLayoutProps) {
  const { iconName = IconName.EXCLAMATION_CIRCLE, iconColor = IconColor.WARNING } = icon;
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <CenteredComponent>
        <Icon name={iconName} size={IconSize.HUGE} color={iconColor} align="ALIGNED_CENTER" />
        <Spacer size={SpacerSize.FIVE} />
        {!!title && (
          <>
            <Title isSpoken level={titleLevel} typo="has-text-centered">
              {title}
            </Title>
            <Spacer size={SpacerSize.THREE} />
          </>
        )}
        {children}
      </CenteredComponent>
      {buttons && (
        <CustomSection
          backgroundColor={TesseraColor.NEUTRAL_FADE}
          style={[styles.buttons, { paddingBottom: SpacerSize.FIVE + bottom }]}
        >
          {buttons}
        </CustomSection>
      )}
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: SpacerSize.THREE } });
