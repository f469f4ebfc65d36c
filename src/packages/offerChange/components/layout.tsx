import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackgroundImage } from '@/design/components/BackgroundImage';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { Box, BoxContent, getColorStyle, Price, SpacerSize, Text } from '@/design/editions/offerChange';

import { t } from '../wording.fr';

interface StackProps extends ComponentProps<typeof View> {
  gap?: SpacerSize;
}

export const Stack = ({ gap = SpacerSize.SMALL, style, ...rest }: StackProps) => (
  <View style={[{ gap }, style]} {...rest} />
);

/** What is said on the left, and its amount or action on the right. */
export const Row = ({ children, end }: { children: ReactNode; end: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.growing}>{children}</View>
    <View>{end}</View>
  </View>
);

/** A white card whose children stand apart. */
export const Panel = ({ children, ...box }: ComponentProps<typeof Box>) => (
  <Box {...box}>
    <BoxContent style={styles.panel}>{children}</BoxContent>
  </Box>
);

/** A band of colour from edge to edge, whose content stays readable on a wide screen. */
export const CrossSection = ({
  color = 'WHITE',
  backgroundSrc,
  children,
}: {
  color?: 'WHITE' | 'TERTIARY' | 'GREY_LIGHT';
  backgroundSrc?: ImageSource;
  children: ReactNode;
}) => (
  <View
    style={[
      styles.band,
      color === 'GREY_LIGHT' && styles.filling,
      { backgroundColor: getColorStyle(color === 'GREY_LIGHT' ? 'GREY10' : color) },
    ]}
  >
    {backgroundSrc && <BackgroundImage source={backgroundSrc} />}
    <Stack gap={SpacerSize.MEDIUM} style={styles.column}>
      {children}
    </Stack>
  </View>
);

/** The content of a `Modal`, which scrolls it. */
export const SheetBody = ({ children }: { children: ReactNode }) => (
  <Stack gap={SpacerSize.MEDIUM} style={styles.sheet}>
    {children}
  </Stack>
);

/** Cards of one width, in as many rows as they need. */
export const Grid = ({ columns, children }: { columns: number; children: ReactNode[] }) => (
  <View style={styles.grid}>
    {children.map((card, index) => (
      <View key={index} style={[styles.cell, { width: `${100 / columns}%` }]}>
        {card}
      </View>
    ))}
  </View>
);

type TextProps = ComponentProps<typeof Text>;

export const Strong = ({ centered, ...props }: TextProps & { centered?: boolean }) => (
  <Text typo={['has-text-weight-semibold', !!centered && 'has-text-centered']} {...props} />
);

export const Centered = (props: TextProps) => <Text typo="has-text-centered" {...props} />;

export const MonthlyPrice = (props: ComponentProps<typeof Price>) => (
  <Price showCents period={t('components.period.month')} {...props} />
);

/** A line that is still to come, so many characters long. */
export const TextSkeleton = ({ length = 11, ...props }: TextProps & { length?: number }) => (
  <Text level="ONE" skeleton {...props}>
    {'\u00a0'.repeat(length)}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  growing: { flex: 1 },
  panel: { gap: 12 },
  filling: { flexGrow: 1 },
  band: { paddingHorizontal: 24, paddingVertical: SpacerSize.MEDIUM },
  column: { width: '100%', maxWidth: 1100, alignSelf: 'center' },
  sheet: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 24, paddingBottom: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -8 },
  cell: { flexDirection: 'row', padding: 8 },
});
