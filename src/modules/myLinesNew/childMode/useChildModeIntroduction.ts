import { runInAction } from 'mobx';

import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';

/**
 * Opens the modal about the child mode once for each child's line and person. Whoever is still led to the section about
 * it, maybe from another line, gets there first.
 */
export function useChildModeIntroduction(): void {
  const { childMode, currentContractId: id = '' } = useStores().lineSelectoreStore;
  const isNew = useTagChildLine().isChildLine && !childMode.hasConfiguredContractChildMode(id);
  const isDue = isNew && !childMode.scrollToChildModeSection;

  useFocusEffect(
    (isFocused) => {
      if (!isFocused || !isDue) return;
      runInAction(() => {
        childMode.openChildModeModal = true;
        childMode.setListConfiguredContractChildMode(id);
      });
    },
    [id, isDue],
  );
}
