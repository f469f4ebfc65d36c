import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { formatDateToDayMonth } from '@/core/utils/dateTexts';
import { format as formatPrice } from '@/core/utils/money';
import { Box, BoxContent, Divider, Text, TextLevels, Title, TitleLevels, View } from '@/design/app';
import { MyLinesRouteName } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';

import { IncompleteFigures, MissingFigures } from '../components/MissingFigures';
import { stack } from '../components/stack';
import { costOf, hasLostFigures } from '../lookups';
import { ConsoCountItem } from './ConsoCountItem';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.consumptionCard.fixe';

/** Of two counters of a kind, the later one holds. */
function costText(line: Contract, type: string): string {
  const counters = line.suiviConsoFixe?.compteursConso;
  // Entries may be null, hence the optional access. With no match, at(-1) gives undefined, and
  // costOf still decides whether the amount is known.
  const counter = counters?.filter((candidate) => candidate?.typeConsoFixe === type).at(-1);
  const amount = costOf(line, counter);
  // This test has to come first: an unknown cost must not read as nothing spent.
  if (amount === undefined) return '–';
  // A known amount without a counter reads as a bare 0, while one with a counter is written as a
  // price, even when it is zero.
  return counter ? formatPrice(amount) : '0';
}

/** What a box's calls and videos have cost in this period, which leads to all that it has used. */
export const FixeConsumption = observer(function FixeConsumption() {
  const { data } = useStores().consumptionStore.contract;
  if (!data) return <MissingFigures />;
  // The empty object lets the destructuring pass when the follow-up is null; the start date is
  // then left out.
  const { dateDebutConso } = data.suiviConsoFixe ?? {};
  return (
    <>
      {hasLostFigures(data) && <IncompleteFigures />}
      <Box onClick={() => navigate(MyLinesRouteName.ConsumptionScreen)}>
        <BoxContent style={stack.close}>
          <View>
            <Title level={TitleLevels.FIVE}>{t(`${texts}.title`)}</Title>
            {!!dateDebutConso && (
              <Text level={TextLevels.THREE}>
                {t(`${texts}.startDate`, { date: formatDateToDayMonth(dateDebutConso) })}
              </Text>
            )}
          </View>
          <ConsoCountItem label={t(`${texts}.voipLabel`)} value={costText(data, 'VOIP')} />
          <Divider />
          <ConsoCountItem label={t(`${texts}.vodLabel`)} value={costText(data, 'VOD')} />
        </BoxContent>
      </Box>
    </>
  );
});
