import { StackActions, useNavigation } from '@react-navigation/native';
import { runInAction } from 'mobx';
import { useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { Order } from '@/core/gateway/Order';
import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import type { KnownContract } from '@/core/utils/contracts';
import { navigate } from '@/navigation/navigate';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { customizeLinesScreen } from './routeNames';

/** What is recorded of a line. Where that could not be read again, what came with the contract holds. */
function useRecorded(line: KnownContract) {
  const { personnalisationContrat } = line;
  const read = useStores().lineSelectoreStore.names.of(line);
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
      if (!isChildLine) lineSelectoreStore.childMode.removeConfiguredChildMode(contractId);
    });

  return async (name: string, isChildLine: boolean): Promise<boolean> => {
    const { success } = await renameLinesStore.modifyLineNameByPersonalization(
      client,
      name,
      contractId,
      kaleon,
      isChildLine,
    );
    if (success) keep(name, isChildLine);
    await lineSelectoreStore.names.reload(client, contractId);
    return success;
  };
}

/** The state and the actions of the form, for an observing screen. */
export function useRenameMyLine(line: KnownContract) {
  const { kaleon, lineSelectoreStore } = useStores();
  const navigation = useNavigation();
  const tagClick = useClickTag();
  const recorded = useRecorded(line);
  const send = useSendPersonalization(line.id);
  const [saving] = useState(() => new Order<boolean>(kaleon, 'handleChangeLineName'));
  const [newLineName, setNewLineName] = useState('');
  const [isChildLine, setChildLine] = useState(recorded.isChildLine);

  async function handleChangeLineName(parentScreen: string): Promise<void> {
    tagClick({ actionclic: ActionClic.AFFICHAGE, categorieclic: 'Renommer_ligne', nomclic: 'Enregistrer' });
    const isNewChildLine =
      isChildLine && !lineSelectoreStore.childMode.hasConfiguredContractChildMode(line.id);
    const { outcome } = await saving.send(() => send(newLineName.trim() || recorded.name, isChildLine));
    if (outcome !== 'accepted') return;
    setNewLineName('');
    // Whoever left the form meanwhile is not pulled back.
    if (!navigation.isFocused()) return;

    const confirmation = customizeLinesScreen.RENAME_LINE_SUCCESS;
    const params = { contractId: line.id, isChildLine, parentScreen };
    if (isNewChildLine) navigation.dispatch(StackActions.replace(confirmation, params));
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
    isRequestLoading: saving.isBusy,
    isSavingButtonDisabled: !recorded.isChildLine && !isChildLine && !newLineName.trim(),
    isSuccessMutation: saving.hasFailed ? false : saving.isAccepted || null,
    handleChangeLineName,
    handleChangeName,
    handleChildrenToggle: () => setChildLine((isOn) => !isOn),
  };
}
