import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { nationalize } from '@/core/utils/phoneNumbers';
import { Text, TextLevels } from '@/design/app';
import { iconOf } from '@/screenHelpers/lineSelector/looks';
import { useComputed } from '@/screenHelpers/screen/useComputed';

import { SelectorBox } from './SelectorBox';

/** How much of a name fits into a box. */
const longest = 22;
const shorten = (text: string) => (text.length > longest ? `${text.slice(0, longest)}...` : text);

export interface BoxSelectorProps {
  item: KnownContract;
  /** The line's name or number. */
  label: string;
  /** What is said of it below; may be empty. */
  title: string;
}

/** One line. A press has every screen show it. */
export const BoxSelector = observer(function BoxSelector({ item, label, title }: BoxSelectorProps) {
  const { lineSelectoreStore } = useStores();
  const { id } = item;
  const isCurrent = useComputed(() => lineSelectoreStore.currentContractId === id, [lineSelectoreStore, id]);
  return (
    <SelectorBox
      role="radio"
      aria-checked={isCurrent}
      aria-label={[label, title].filter(Boolean).join(', ')}
      active={isCurrent}
      icon={iconOf(nationalize(item.numeroTel) ?? '', item)}
      title={shorten(label)}
      onClick={() => {
        lineSelectoreStore.currentContractId = id;
      }}
    >
      {!!title && <Text level={TextLevels.TWO}>{shorten(title)}</Text>}
    </SelectorBox>
  );
});
