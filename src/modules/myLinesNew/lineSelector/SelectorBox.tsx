import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Box,
  Icon,
  IconSize,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
  TypographyColor,
} from '@/design/app';
import type { IconName } from '@/design/app';

interface SelectorBoxProps extends ComponentProps<typeof Box> {
  icon: IconName;
  title: string;
  children?: ReactNode;
}

/** What the boxes of the strip look like. */
export const SelectorBox = ({ icon, title, active, children, ...rest }: SelectorBoxProps) => (
  <Box fullheight active={active} style={styles.box} {...rest}>
    <Icon name={icon} size={IconSize.MEDIUM} />
    <View>
      <Text
        level={TextLevels.TWO}
        typo={[TypographyBold.TEXT_WEIGHT_SEMIBOLD, active && TypographyColor.TEXT_MAIN]}
      >
        {title}
      </Text>
      {children}
    </View>
  </Box>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacerSize.TWO,
    width: 'auto',
    minHeight: 64,
    paddingVertical: SpacerSize.ONE,
    paddingHorizontal: 10,
  },
});
