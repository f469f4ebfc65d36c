import { runInAction } from 'mobx';

import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';

/** Opens the modal about the child mode once for each child's line and person, unless they asked for its section. */
export function useChildModeIntroduction(): void {
  const { lineSelectoreStore: lines } = useStores();
  const id = lines.currentContractId ?? '';
  const isNew = useTagChildLine().isChildLine && !lines.hasConfiguredContractChildMode(id);

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !isNew) return;
      runInAction(() => {
        if (!lines.scrollToChildModeSection) lines.openChildModeModal = true;
        lines.setListConfiguredContractChildMode(id);
      });
    },
    [id, isNew],
  );
}
