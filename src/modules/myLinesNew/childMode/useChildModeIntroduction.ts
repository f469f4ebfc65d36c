import { runInAction } from 'mobx';

import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';

/** Opens the modal about the child mode once for each child's line and person, unless they asked for its section. */
export function useChildModeIntroduction(): void {
  const { lineSelectoreStore } = useStores();
  const { currentContractId: id = '' } = lineSelectoreStore;
  const isNew = useTagChildLine().isChildLine && !lineSelectoreStore.hasConfiguredContractChildMode(id);

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !isNew) return;
      runInAction(() => {
        if (!lineSelectoreStore.scrollToChildModeSection) lineSelectoreStore.openChildModeModal = true;
        lineSelectoreStore.setListConfiguredContractChildMode(id);
      });
    },
    [id, isNew],
  );
}
