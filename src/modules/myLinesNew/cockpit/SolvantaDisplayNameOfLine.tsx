/*
 * Shows the current line's name or number as the cockpit's title, with the line's tags below it.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { MyLinesTags } from '@/components/lineTags/MyLinesTags';
import { useStores } from '@/core/stores';
import { Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';
import { useIsSolvanta } from '@/screenHelpers/customer/useIsSolvanta';

/** Names the line that the cockpit is about, and says what is special about it. */
export const SolvantaDisplayNameOfLine = observer(function SolvantaDisplayNameOfLine() {
  // The function is called detached from its store, so it has to stay bound there if it uses this.
  const { currentContract, getLineNameOrNumber } = useStores().lineSelectoreStore;
  const { isSolvantaLine } = useIsSolvanta();
  const name = getLineNameOrNumber(currentContract);
  // Without a name or number the tags are left out too, as they would qualify a line that isn't
  // named.
  if (!name) return null;
  return (
    <View>
      <Title level={TitleLevels.TWO} typo="has-text-left">
        {name}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      <MyLinesTags
        isLineScreen
        contractId={currentContract?.id ?? ''}
        shouldDisplayTagSolvanta={isSolvantaLine}
      />
    </View>
  );
});
