/*
 * Shows a pressable box that asks for a name for the current line and opens the rename form
 * through the shared rename hook. Whether the box appears, and which icon and title it takes,
 * follows from the current contract in the line selector store. As an observer, it goes away once
 * the store no longer reports the line as unnamed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  TesseraColor,
  Text,
  View,
} from '@/design/app';

import { useRenameCurrentLine } from './useRenameCurrentLine';
import { t } from './wording.fr';

const text = (name: string) => t(`modules.myLinesNew.solvantaCockpit.renameLineBox.${name}`);

/** Invites to name the current line, as long as it has no name. */
export const BoxRenameLine = observer(function BoxRenameLine() {
  const { currentContract, isCurrentContractUnnamed } = useStores().lineSelectoreStore;
  // Stands before the early return because React needs the same hooks on every render. The two
  // arguments are the category and name of the click tag.
  const rename = useRenameCurrentLine('Mes_lignes', 'Notification_personnaliser_ma_ligne');
  if (!currentContract || !isCurrentContractUnnamed) return null;

  // There are two variants only: whatever isMobile refuses gets the house icon and the titleKubo
  // text.
  const isMobileLine = isMobile(currentContract);
  return (
    <Box flat backgroundColor={TesseraColor.INFO_FADE} onClick={rename}>
      <BoxContent style={styles.row}>
        <Icon name={isMobileLine ? IconName.USERS_FAMILY : IconName.HOME} size={IconSize.MEDIUM} />
        <View flexable>
          <Text level="TWO" typo="has-text-weight-semibold">
            {text(isMobileLine ? 'titleMobile' : 'titleKubo')}
          </Text>
          <Text level="TWO">{text('description')}</Text>
        </View>
      </BoxContent>
    </Box>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
});
