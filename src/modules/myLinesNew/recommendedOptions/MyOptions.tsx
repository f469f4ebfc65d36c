import { observer } from 'mobx-react-lite';

import { Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';

import { t } from '../cockpit/wording.fr';
import { AdvantageRows } from './AdvantageRows';
import { ProposedOptionsSkeleton } from './ProposedOptionsSkeleton';
import { useCurrentAdvantages } from './useCurrentAdvantages';

/** The options of the current line, and the way to more of them. */
export const MyOptions = observer(function MyOptions() {
  const advantages = useCurrentAdvantages();
  const { options = [], optionsNumber = 0 } = advantages ?? {};
  return (
    <>
      {/* Nobody knows their number yet: a zero would say that there are none. */}
      <Title level={TitleLevels.FIVE} skeleton={!advantages}>
        {t('modules.myLinesNew.solvantaCockpit.advantages.options.title', {
          optionsNumber: String(optionsNumber),
        })}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      {advantages ? (
        <AdvantageRows kind="options" rows={options} number={optionsNumber} />
      ) : (
        <ProposedOptionsSkeleton />
      )}
    </>
  );
});
