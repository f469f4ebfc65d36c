import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { format } from '@/core/utils/money';
import {
  Divider,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyBold,
  View,
} from '@/design/app';

import { Gauge } from '../components/Gauge';
import type { GaugeProps } from '../components/Gauge';
import { t } from './wording.fr';

const texts = 'modules.myLinesNew.consumptionCard.mobile';

interface ConsumptionProgressProps extends GaugeProps {
  /** The first counter of a card bears its title; every other one is parted from the one above. */
  isMainCounter?: boolean;
  title?: string;
  subtitle?: string;
  /** What was charged outside the plan, in euros. */
  outOfPackage?: number | null | undefined;
  content?: ReactNode;
}

const Label = ({ children }: { children: string }) => (
  <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
    {children}
  </Text>
);

/** A counter as the cockpit shows it: in short, beside what the line costs on top of its plan. */
export function ConsumptionProgress(props: ConsumptionProgressProps) {
  const { isMainCounter, title, subtitle, outOfPackage, content, ...gauge } = props;
  return (
    <View style={styles.counter}>
      {!isMainCounter && <Divider marginless />}
      <View style={styles.row}>
        <View flexable>
          {isMainCounter && <Title level={TitleLevels.FIVE}>{t(`${texts}.title`)}</Title>}
          {title !== undefined && <Label>{title}</Label>}
          {subtitle !== undefined && <Text level={TextLevels.THREE}>{subtitle}</Text>}
          {outOfPackage != null && (
            <View style={styles.outOfPackage}>
              <Label>{t(`${texts}.outOfPackage`)}</Label>
              <Text level={TextLevels.TWO}>
                {t(`${texts}.outOfPackageAmount`, {
                  amount: String(outOfPackage),
                  price: format(outOfPackage),
                })}
              </Text>
            </View>
          )}
        </View>
        <Gauge {...gauge} isBare={!gauge.progressValue || !gauge.progressLimit} />
      </View>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  outOfPackage: { marginTop: SpacerSize.TWO },
});
