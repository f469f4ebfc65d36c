import { useState } from 'react';

import type { OptionItem } from '@/modules/myLines';

import { t } from '../cockpit/wording.fr';
import { OptionCard } from './OptionCard';
import { SeeMoreRecommendedOptions } from './SeeMoreRecommendedOptions';

interface AdvantageRowsProps {
  kind: 'bonus' | 'options';
  rows: OptionItem[][];
  /** How many there are, without the way to more. */
  number: number;
}

/** The first row of a list, and the others once they are asked for. */
export function AdvantageRows({ kind, rows, number }: AdvantageRowsProps) {
  const [showAll, setShowAll] = useState(false);
  const shown = showAll ? rows : rows.slice(0, 1);
  return (
    <>
      {shown.flat().map((option, index) => (
        <OptionCard
          key={`${option.idOffre}${index}`}
          option={option}
          isFirstItem={option.iconName !== undefined}
        />
      ))}
      <SeeMoreRecommendedOptions
        handleShowAll={() => setShowAll(!showAll)}
        link={t(`modules.myLinesNew.solvantaCockpit.advantages.${kind}.${showAll ? 'collapse' : 'expand'}`)}
        number={number}
        showAll={showAll}
      />
    </>
  );
}
