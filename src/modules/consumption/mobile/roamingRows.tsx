import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { formatBytes } from '@/core/utils/quantities';
import { Link, SpacerSize, TesseraColor, Text, TextLevels, View } from '@/design/app';

import { t } from '../wording.fr';

/** Says what a colour of the ring stands for. */
function Legend({ color, children }: { color: TesseraColor; children: ReactNode }) {
  return (
    <View style={styles.legend}>
      <View backgroundColor={color} style={styles.badge} />
      <View flexable>
        <Text level={TextLevels.TWO}>{children}</Text>
      </View>
    </View>
  );
}

interface ContentWithTesmirProps {
  roamingConsum: number;
  roamingConsumFormatBytes: string;
  roamingTotalConsumFormatBytes: string;
  handleOpen: () => void;
}

/** What was used abroad, with a link to where that is. */
export function ContentWithTesmir({ handleOpen, roamingConsum, ...figures }: ContentWithTesmirProps) {
  if (roamingConsum < 1) return null;
  return (
    <Legend color={TesseraColor.INFO}>
      {`${figures.roamingConsumFormatBytes}/${figures.roamingTotalConsumFormatBytes} ${t('modules.consumption.consumed')} `}
      <Link inline level={TextLevels.TWO} onClick={handleOpen}>
        {t('modules.consumption.destinationsModalBtn')}
      </Link>
    </Legend>
  );
}

/** What was used in France, and what abroad. */
export const ContentWithoutTesmir = observer(function ContentWithoutTesmir() {
  const figures = useStores().consumptionStore.contract.mainCounterData;
  if (!figures?.hasRoamingCounter || figures.mainIsUnlimited) return null;
  const inFrance = formatBytes(figures.mainUsedData, { decimals: 1 });
  return (
    <View>
      <Legend color={TesseraColor.MAIN}>
        {`${inFrance} ${t('modules.consumption.in')} ${t('modules.consumption.geo.FR')}`}
      </Legend>
      <Legend color={TesseraColor.INFO}>{figures.roamingBadgeText}</Legend>
    </View>
  );
});

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  badge: { width: 10, height: 10, borderRadius: 5 },
});
