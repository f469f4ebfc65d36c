import { StyleSheet } from 'react-native';

import { Column, Columns, Icon, IconName, SpacerSize, Text, TextLevels, TypographyBold } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { MyLinesRouteName } from '@/modules/myLines';
import type { OptionItem } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';

import { useOpenOption } from './useOpenOption';

interface OptionCardProps {
  option: OptionItem;
  /** It leads to all options of the line, not to one. */
  isFirstItem: boolean;
}

export function OptionCard({ option, isFirstItem }: OptionCardProps) {
  const openOption = useOpenOption();
  const open = () => (isFirstItem ? navigate(MyLinesRouteName.OptionsScreen) : openOption(option));
  return (
    <Pressable onClick={open} style={styles.row}>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column narrow>
          <Icon name={isFirstItem ? IconName.PLUS : IconName.SAMPLES} />
        </Column>
        <Column>
          <Text
            level={TextLevels.TWO}
            numberOfLines={1}
            typo={isFirstItem ? TypographyBold.TEXT_WEIGHT_SEMIBOLD : TypographyBold.TEXT_WEIGHT_NORMAL}
          >
            {option.libelleCommercial}
          </Text>
        </Column>
      </Columns>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As high as a finger needs.
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: SpacerSize.ONE },
});
