import { useState } from 'react';

import { IconName, Link, Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';
import type { OptionItem } from '@/modules/myLines';

import { t } from '../cockpit/wording.fr';
import { OptionCard } from './OptionCard';
import { ProposedOptionsSkeleton } from './ProposedOptionsSkeleton';

/** How many are in sight until the others are asked for. */
const alwaysShown = 3;

interface AdvantageRowsProps {
  kind: 'bonus' | 'options';
  items: OptionItem[];
  /** Nobody has read them yet. They keep their place, as far as the contract tells their number. */
  isAwaited: boolean;
}

/** The options or the bonuses of a line. */
export function AdvantageRows({ kind, items, isAwaited }: AdvantageRowsProps) {
  const [showAll, setShowAll] = useState(false);
  const text = (name: string) =>
    t(`modules.myLinesNew.solvantaCockpit.advantages.${kind}.${name}`, {
      [`${kind}Number`]: isAwaited ? '…' : String(items.length),
    });
  const shown = showAll ? items : items.slice(0, alwaysShown);
  return (
    <>
      <Title level={TitleLevels.FIVE} skeleton={isAwaited}>
        {text('title')}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      {kind === 'options' && <OptionCard />}
      {isAwaited ? (
        <ProposedOptionsSkeleton count={shown.length} />
      ) : (
        shown.map((option, index) => <OptionCard key={`${option.idOffre}${index}`} option={option} />)
      )}
      {items.length > alwaysShown && (
        <>
          <Spacer size={SpacerSize.TWO} />
          <Link
            iconName={showAll ? IconName.ARROW_UP : IconName.ARROW_DOWN}
            onClick={() => setShowAll(!showAll)}
          >
            {text(showAll ? 'collapse' : 'expand')}
          </Link>
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
    </>
  );
}
