/*
 * Shows the current line's personalised name, or its phone number in spaced national form when
 * that name is empty or missing.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';

/** Names the line whose settings are shown, whoever looks at them. */
export const DisplayNameOfLine = observer(function DisplayNameOfLine() {
  const { currentContract, personalizedCurrentContratName } = useStores().lineSelectoreStore;
  // A contract without a number draws nothing at all, not even a personalised name or the spacer.
  if (!currentContract?.numeroTel) return null;
  return (
    <>
      <Title level={TitleLevels.THREE} typo="has-text-left">
        {personalizedCurrentContratName || nationalizeAndSpace(currentContract.numeroTel)}
      </Title>
      <Spacer size={SpacerSize.FOUR} />
    </>
  );
});
