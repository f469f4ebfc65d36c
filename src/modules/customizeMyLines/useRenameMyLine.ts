import { StackActions, useNavigation } from '@react-navigation/native';
import isMatch from 'lodash/isMatch';
import { runInAction } from 'mobx';
import { useEffect, useState } from 'react';

import { Refusal } from '@/core/gateway/ask';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { wentThrough } from '@/core/gateway/wentThrough';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import type { KnownContract } from '@/core/utils/contracts';
import { navigate } from '@/navigation/navigate';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { customizeLinesScreen } from './routeNames';
import { t } from './wording.fr';

const texts = 'modules.customizeMyLines.renameMyLine.renameStatus';

interface Recorded {
  name: string;
  isChildLine: boolean;
}

/** What is recorded of a line. Where that could not be read again, what came with the contract holds. */
function recordedOf(
  line: KnownContract,
  { lineSelectoreStore }: Pick<Stores, 'lineSelectoreStore'>,
): Recorded {
  const { personnalisationContrat } = line;
  const read = lineSelectoreStore.personalizedContracts.find(({ contractId }) => contractId === line.id);
  return {
    name: (read ? read.personalizedName : personnalisationContrat?.nom) ?? '',
    isChildLine: (read ? read.isChildLine : personnalisationContrat?.enfant) ?? false,
  };
}

/** Returns what sends a line's name and child flag, and resolves to whether the operator took them. */
function useSendPersonalization(contractId: string) {
  const { kaleon, lineSelectoreStore, renameLinesStore } = useStores();
  const client = useProvidedGraphClient();

  /** The accepted values show everywhere, also when reading them back fails. */
  const keep = (personalizedName: string, isChildLine: boolean) =>
    runInAction(() => {
      lineSelectoreStore.names.set(contractId, { personalizedName, isChildLine });
      if (!isChildLine) lineSelectoreStore.removeConfiguredChildMode(contractId);
    });

  return async ({ name, isChildLine }: Recorded): Promise<boolean> => {
    const { success } = await renameLinesStore.modifyLineNameByPersonalization(
      client,
      name,
      contractId,
      kaleon,
      isChildLine,
    );
    if (success) keep(name, isChildLine);
    return success;
  };
}

/** The state and the actions of the form, for an observing screen. */
export function useRenameMyLine(line: KnownContract) {
  const stores = useStores();
  const { hasConfiguredContractChildMode, names } = stores.lineSelectoreStore;
  const client = useProvidedGraphClient();
  const navigation = useNavigation();
  const tagClick = useClickTag();
  const isThere = useIsThere();
  const recorded = recordedOf(line, stores);
  const send = useSendPersonalization(line.id);
  const entry = names.entries.at(line.id);
  const saving = names.saving.at(line.id);
  const [newLineName, setNewLineName] = useState('');
  const [chosen, setChildLine] = useState<boolean>();
  const isChildLine = chosen ?? recorded.isChildLine;
  const isUnknown = entry.value === undefined && (entry.isLoading || entry.hasFailed);
  const readRecord = () => names.reload(client, line.id);
  useEffect(() => saving.dismiss(), [saving]);

  async function handleChangeLineName(parentScreen: string): Promise<void> {
    tagClick({ actionclic: ActionClic.AFFICHAGE, categorieclic: 'Renommer_ligne', nomclic: 'Enregistrer' });
    const wasConfigured = hasConfiguredContractChildMode(line.id);
    const name = newLineName.trim();
    const changed = { ...(name && { name }), ...(chosen !== undefined && { isChildLine: chosen }) };
    const request = async () => {
      // The operator takes both values, and somebody else may have changed the one that stays.
      if (!(await readRecord())) throw new Refusal('What is recorded could not be read');
      return send({ ...recordedOf(line, stores), ...changed });
    };
    const result = await saving.send(request, {
      changes: [entry],
      read: readRecord,
      isThere,
      news: ({ outcome }) => ({ title: t(`${texts}.news.${outcome}`) }),
    });
    const isDone = await wentThrough(saving, result, () => isMatch(recordedOf(line, stores), changed));
    // Something else may have been typed while this was checked.
    if (!saving.isAccepted && !(isDone && saving.end)) return;
    setNewLineName('');
    setChildLine(undefined);
    if (!isThere()) return;
    saving.dismiss();

    const confirmation = customizeLinesScreen.RENAME_LINE_SUCCESS;
    const { isChildLine: isChildLineNow } = recordedOf(line, stores);
    const params = { contractId: line.id, isChildLine: isChildLineNow, parentScreen };
    if (isChildLineNow && !wasConfigured) navigation.dispatch(StackActions.replace(confirmation, params));
    else navigate(confirmation, params);
  }

  function handleChangeName(name: string): void {
    saving.dismiss();
    setNewLineName(name);
  }

  return {
    currentName: recorded.name,
    newLineName,
    isChildLine,
    saving,
    /** Both are sent together: the one that isn't changed would be lost if it isn't known. */
    isSavingButtonDisabled: isUnknown || (!recorded.isChildLine && !isChildLine && !newLineName.trim()),
    hasLostRecord: isUnknown && entry.hasFailed,
    readRecord,
    /** Without a response, the names that are read again tell. */
    ending: { hasFailed: saving.hasFailed, isUnanswered: saving.isUnclear },
    handleChangeLineName,
    handleChangeName,
    handleChildrenToggle: () => setChildLine(!isChildLine),
  };
}
