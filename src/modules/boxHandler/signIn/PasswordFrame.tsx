import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Alert, Hero, Icon, IconName, IconSize, StatusState } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';

import { BoxScreen } from '../components/BoxScreen';
import { CenteredTitle, Panel } from '../components/pieces';

const picture = require('@/assets/kuboMDP/visuel.webp') as ImageSource;

interface PasswordFrameProps {
  icon: string;
  title: string;
  titleId?: string;
  children: ReactNode;
}

/** A form about the box's password, in a box that rides over a picture. */
export function PasswordFrame({ icon, title, titleId, children }: PasswordFrameProps) {
  return (
    <BoxScreen padded={false}>
      <Hero backgroundSrc={picture} backgroundHeight={180} />
      <Panel style={styles.form}>
        <Icon name={icon} size={IconSize.HUGE} align="ALIGNED_CENTER" />
        <CenteredTitle level="FOUR" testId={titleId}>
          {title}
        </CenteredTitle>
        {children}
      </Panel>
    </BoxScreen>
  );
}

export const Warning = (texts: { title: string; description?: string }) => (
  <Alert status={StatusState.WARNING} iconName={IconName.EXCLAMATION_CIRCLE} {...texts} />
);

const styles = StyleSheet.create({ form: { width: 'auto', margin: pageMargin, marginTop: -64 } });
