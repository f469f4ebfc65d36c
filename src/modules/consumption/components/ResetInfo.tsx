/*
 * Tells when the current line's counters start again and on which day its figures were read. Both
 * dates come from one object in the consumption store, and without it nothing is drawn.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { DATE_AND_TIME_WORDED, DATE_WORDED } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { Text, TextLevels, TypographyBold, View } from '@/design/app';

import { t } from './wording.fr';

/** When the current line's counters start anew, and of which day the figures are. */
export const ResetInfo = observer(function ResetInfo() {
  const { resetInfo } = useStores().consumptionStore.contract;
  if (!resetInfo) return null;
  // The reset is given with its time of day, the reading with its day alone.
  const reset = formatDate(resetInfo.dateReinit, { format: DATE_AND_TIME_WORDED });
  const read = formatDate(resetInfo.dateReleve, { format: DATE_WORDED });
  // The bold lead is nested in the text of the second line so that both flow as one sentence; the
  // explicit space between them is needed because JSX drops a line break.
  return (
    <View>
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {t('modules.consumption.reset0At', { date: reset })}
      </Text>
      <Text level={TextLevels.TWO}>
        <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {t('modules.consumption.update')}
        </Text>{' '}
        {t('modules.consumption.updateData', { date: read })}
      </Text>
    </View>
  );
});
