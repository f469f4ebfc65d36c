/*
 * Lays out a framed box, with an icon and a title in one row above its children, and a
 * label-over-content pair used inside such a box. Neither holds state; both only place what they
 * are given.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box, BoxContent, Icon, IconSize, SpacerSize, Text, Title, View } from '@/design/app';
import type { IconName } from '@/design/app';

interface TitledBoxProps {
  title: string;
  iconName: IconName;
  /** Passed on to the box's content. */
  endsInRow?: boolean;
  children: ReactNode;
}

/** The frame of every block of the screen where a line is managed. */
export const TitledBox = ({ title, iconName, endsInRow, children }: TitledBoxProps) => (
  <Box>
    <BoxContent endsInRow={endsInRow} style={styles.content}>
      <View style={styles.header}>
        <Icon name={iconName} size={IconSize.SMALL} />
        <View flexable>
          <Title level="FIVE">{title}</Title>
        </View>
      </View>
      {children}
    </BoxContent>
  </Box>
);

/**
 * Stacks a semibold label over its children. The start alignment in its style lets each child keep
 * its own width, where the default would stretch it across the box.
 */
export const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.labelled}>
    <Text level="TWO" typo="has-text-weight-semibold">
      {label}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { gap: SpacerSize.THREE },
  header: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  labelled: { alignItems: 'flex-start', gap: SpacerSize.ONE },
});
