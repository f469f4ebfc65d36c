/*
 * Draws the closing section of the cockpit, with an entry for managing the current line and, for a
 * holder, a second one for renaming it. The contract comes from the line selector store and the
 * right to rename from the profile. Both entries tag their press: the first through its onPress,
 * the second inside the shared rename hook, which then opens the form.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { BoxBottom } from '@/components/layout/BoxBottom';
import { useStores } from '@/core/stores';
import { isBox } from '@/core/utils/lineTypes';
import { IconName, SpacerSize, Title, View } from '@/design/app';
import { HandleMyLine } from '@/modules/myLines';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { useRenameCurrentLine } from './useRenameCurrentLine';
import { t } from './wording.fr';

const text = (name: string) => t(`modules.myLinesNew.solvantaCockpit.configureLines.${name}`);

/** Leads to the management of the current line and, for its holder, to its name. */
export const ConfigureLines = observer(function ConfigureLines({ isRendering }: { isRendering: boolean }) {
  const { currentContract } = useStores().lineSelectoreStore;
  const { isHolder } = useProfileRights();
  const tagClick = useClickTag();
  // The same hook serves the naming box at the top of the cockpit, with other tag values, so that
  // the two entrances can be told apart.
  const rename = useRenameCurrentLine('Personnalisation_ligne', 'Renommer_ma_ligne');
  // Must stay below the hooks: isRendering changes between frames, and React fails when the number
  // of hooks changes with it.
  if (!isRendering) return null;

  // Picks a branch of the wording, not a whole key: a box reads boxRenameLine.title and
  // boxRenameLine.description, any other line the same two under mobileRenameLine.
  const renameTexts = isBox(currentContract) ? 'boxRenameLine' : 'mobileRenameLine';
  return (
    <View style={styles.section}>
      <Title level="THREE">{text('title')}</Title>
      <HandleMyLine
        typeLine={currentContract?.typeLigne}
        onPress={() => tagClick({ categorieclic: 'Mes_lignes', nomclic: 'Gerer_ma_ligne' })}
      />
      {isHolder && (
        <BoxBottom
          id="boxRenameLine"
          icon={IconName.USERS_FAMILY}
          title={text(`${renameTexts}.title`)}
          description={text(`${renameTexts}.description`)}
          onClick={rename}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ section: { gap: SpacerSize.THREE, marginTop: SpacerSize.FOUR } });
