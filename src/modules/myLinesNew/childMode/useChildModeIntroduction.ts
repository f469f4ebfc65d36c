import { runInAction } from 'mobx';

import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';

/** Opens the modal about the child mode once for each child's line and person, unless they asked for its section. */
export function useChildModeIntroduction(): void {
  const { childMode, currentContractId: id = '' } = useStores().lineSelectoreStore;
  const isNew = useTagChildLine().isChildLine && !childMode.hasConfiguredContractChildMode(id);

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !isNew) return;
      runInAction(() => {
        if (!childMode.scrollToChildModeSection) childMode.openChildModeModal = true;
        childMode.setListConfiguredContractChildMode(id);
      });
    },
    [id, isNew],
  );
}
