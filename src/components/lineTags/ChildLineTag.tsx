import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { IconName, Sticker } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { slopFor } from '@/design/helpers/touch';
import { useTagChildLine } from '@/screenHelpers/tags/useTagChildLine';

import { TagPlace } from './TagPlace';
import type { TagPlaceProps } from './TagPlace';
import { t } from './wording.fr';

/** The height of a small sticker. */
const height = 23;

/** Tells the holder which lines their children use. On the line's own screen, a press explains more. */
export const ChildLineTag = observer(function ChildLineTag({
  contractId,
  isLineScreen,
}: TagPlaceProps & { contractId: string }) {
  const { lineSelectoreStore } = useStores();
  const { showChildTag } = useTagChildLine(contractId);
  // Without an id, the answer is about the current line.
  if (!contractId || !showChildTag) return null;

  const explain = () => {
    lineSelectoreStore.openChildModeModal = true;
  };
  const tag = (
    <Sticker
      small
      id="solvantaChildTag"
      iconName={IconName.CHILDREN_ACCESS}
      label={t('modules.myLinesNew.childMode.childTag')}
    />
  );
  return (
    <TagPlace isLineScreen={isLineScreen}>
      {isLineScreen ? (
        <Pressable slop={slopFor(height)} onClick={explain}>
          {tag}
        </Pressable>
      ) : (
        tag
      )}
    </TagPlace>
  );
});
