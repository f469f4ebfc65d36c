/*
 * Draws one pressable row in two forms, and the presence of `option` alone decides which. With an
 * option, the row shows its commercial name and opens its web page; without one, it invites to add
 * an option and leads to the options screen inside the app.
 */
import { StyleSheet } from 'react-native';

import { Column, Columns, Icon, IconName, SpacerSize, Text, TextLevels, TypographyBold } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { MyLinesRouteName } from '@/modules/myLines';
import type { OptionItem } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';

import { t } from '../cockpit/wording.fr';
import { useOpenOption } from './recommandedOptionsServices';

/** An option, which opens its page; without one, the way to all options of the line. */
export function OptionCard({ option }: { option?: OptionItem }) {
  // Called for the adding row too, which does not use it, because a hook may not depend on a
  // condition.
  const openOption = useOpenOption();
  const open = () => (option ? openOption(option) : navigate(MyLinesRouteName.OptionsScreen));
  // The text is held to one line, so a long name is cut instead of making the row taller.
  return (
    <Pressable onClick={open} style={styles.row}>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column narrow>
          <Icon name={option ? IconName.SAMPLES : IconName.PLUS} />
        </Column>
        <Column>
          <Text
            level={TextLevels.TWO}
            numberOfLines={1}
            typo={option ? TypographyBold.TEXT_WEIGHT_NORMAL : TypographyBold.TEXT_WEIGHT_SEMIBOLD}
          >
            {option
              ? option.libelleCommercial
              : t('modules.myLinesNew.solvantaCockpit.advantages.options.addOption')}
          </Text>
        </Column>
        <Column narrow>
          <Icon name={IconName.ARROW_RIGHT} size="smaller" />
        </Column>
      </Columns>
    </Pressable>
  );
}

/**
 * `minHeight` is a floor, so larger text can still stretch the row.
 */
const styles = StyleSheet.create({
  // As high as a finger needs.
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: SpacerSize.ONE },
});
