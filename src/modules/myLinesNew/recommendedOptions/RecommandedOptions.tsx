import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Box, BoxContent, SpacerSize } from '@/design/app';

import { MyBonus } from './MyBonus';
import { MyOptions } from './MyOptions';
import { OptionsDivider } from './OptionsDivider';
import { useCurrentAdvantages } from './useCurrentAdvantages';

/** What the current line has beside its plan. */
export const RecommandedOptions = observer(function RecommandedOptions({
  isRendering,
}: {
  isRendering: boolean;
}) {
  const advantages = useCurrentAdvantages();
  const hasBonus = (advantages?.bonusNumber ?? 0) > 0;
  if (!isRendering) return null;
  return (
    <Box>
      <BoxContent style={styles.content}>
        <MyBonus hasBonus={hasBonus} />
        <OptionsDivider hasBonus={hasBonus} />
        <MyOptions />
      </BoxContent>
    </Box>
  );
});

const styles = StyleSheet.create({ content: { gap: SpacerSize.TWO } });
