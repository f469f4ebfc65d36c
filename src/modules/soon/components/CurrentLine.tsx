/*
 * Shows a box with the icon and the name or number of the line selected in lineSelectoreStore. As
 * an observer it is drawn again when another line is chosen, and the home and lines tabs place it
 * above their message.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Box, BoxContent, Column, Columns, Icon, IconSize, Text, TypographyBold } from '@/design/app';

import { t } from '../wording.fr';

/** Names the line that every screen is about. */
export const CurrentLine = observer(function CurrentLine() {
  const { lineSelectoreStore } = useStores();
  const { currentContract } = lineSelectoreStore;
  const number = nationalizeAndSpace(currentContract?.numeroTel);
  // No formatted number means no box at all, even if the contract has a name, so the parents
  // needn't check for a line first.
  if (!number) return null;
  return (
    <Box testId="currentLine">
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name={lineSelectoreStore.getIconAccordingToTheTypeOfLine(number)} size={IconSize.MEDIUM} />
          </Column>
          <Column>
            <Text level="THREE">{t('soon.currentLine')}</Text>
            <Text level="ONE" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {lineSelectoreStore.getLineNameOrNumber(currentContract)}
            </Text>
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  );
});
