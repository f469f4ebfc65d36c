import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box, BoxContent, Icon, IconSize, Image, SpacerSize, Text, Title } from '@/design/app';
import type { TextLevels, TitleLevels } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import type { BoxProps } from '@/design/components/Box';

import { Line } from './rows';

/** Without a height it is a drawing of the set-up, which narrow phones show smaller. */
export const Picture = ({ src, height }: { src: ImageSource; height?: number }) => (
  <Image src={src} width="100%" height={height} style={!height && styles.drawing} />
);

export const CenteredTitle = (props: { level: TitleLevels; testId?: string; children: string }) => (
  <Title typo="has-text-centered" {...props} />
);

export const CenteredText = (props: { level: TextLevels; testId?: string; children: string }) => (
  <Text typo="has-text-centered" {...props} />
);

/** A box with its pieces one under the other. */
export function Panel({ children, ...box }: BoxProps) {
  return (
    <Box {...box}>
      <BoxContent style={styles.panel}>{children}</BoxContent>
    </Box>
  );
}

interface IconRowProps {
  icon: string;
  size?: IconSize;
  children: ReactNode;
}

export function IconRow({ icon, size = IconSize.SMALL, children }: IconRowProps) {
  return <Line start={<Icon name={icon} size={size} />}>{children}</Line>;
}

const styles = StyleSheet.create({
  // Without "auto" it would have the file's own height.
  drawing: { height: 'auto', aspectRatio: 342 / 161, maxHeight: 161 },
  panel: { gap: SpacerSize.FOUR },
});
