import { useState } from 'react';

import { IconName, Link, Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';
import type { OptionItem } from '@/modules/myLines';

import { t } from '../cockpit/wording.fr';
import { OptionCard } from './OptionCard';
import { ProposedOptionsSkeleton } from './ProposedOptionsSkeleton';

/** How many are in sight until the others are asked for. */
const alwaysShown = 3;

interface SeeMoreProps {
  handleShowAll: () => void;
  /** How many there are. */
  number: number;
  showAll: boolean;
  link: string;
}

/** Unfolds a list, and folds it again. */
const SeeMoreRecommendedOptions = ({ handleShowAll, number, showAll, link }: SeeMoreProps) =>
  number > alwaysShown && (
    <>
      <Spacer size={SpacerSize.TWO} />
      <Link iconName={showAll ? IconName.ARROW_UP : IconName.ARROW_DOWN} onClick={handleShowAll}>
        {link}
      </Link>
      <Spacer size={SpacerSize.THREE} />
    </>
  );

interface AdvantagesProps {
  items: OptionItem[];
  /** Nobody has read them yet. They keep their place, as far as the contract tells their number. */
  isAwaited: boolean;
}

function AdvantageRows({ kind, items, isAwaited }: AdvantagesProps & { kind: 'bonus' | 'options' }) {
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
      <SeeMoreRecommendedOptions
        handleShowAll={() => setShowAll(!showAll)}
        number={items.length}
        showAll={showAll}
        link={text(showAll ? 'collapse' : 'expand')}
      />
    </>
  );
}

/** The bonuses of a line. */
export const MyBonus = (props: AdvantagesProps) => <AdvantageRows kind="bonus" {...props} />;

/** The options of a line, below the way to more of them. */
export const MyOptions = (props: AdvantagesProps) => <AdvantageRows kind="options" {...props} />;
