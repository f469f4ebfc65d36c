/*
 * Heads the bonuses of the current line with their number, and draws nothing when `hasBonus` is
 * false.
 */
import { observer } from 'mobx-react-lite';

import { Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';

import { t } from '../cockpit/wording.fr';
import { AdvantageRows } from './AdvantageRows';
import { useCurrentAdvantages } from './useCurrentAdvantages';

/** The bonuses of the current line. */
export const MyBonus = observer(function MyBonus({ hasBonus }: { hasBonus: boolean }) {
  // Until the line's entry is found, the list is empty and the number zero.
  const { bonus = [], bonusNumber = 0 } = useCurrentAdvantages() ?? {};
  // This return must stay below the hook, which has to run in every render.
  if (!hasBonus) return null;
  return (
    <>
      <Title level={TitleLevels.FIVE}>
        {t('modules.myLinesNew.solvantaCockpit.advantages.bonus.title', { bonusNumber: String(bonusNumber) })}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      <AdvantageRows kind="bonus" rows={bonus} number={bonusNumber} />
    </>
  );
});
