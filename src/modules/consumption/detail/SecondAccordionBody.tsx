/*
 * Draws the usages of one sub-rubric one below the other, each with its date, its title and price,
 * and the rows that usages.ts picks for its type. The flag isYourService goes to that choice of
 * rows too, and it also decides whether the country joins the title or the two rubric labels stand
 * below it.
 */
import { StyleSheet } from 'react-native';

import { amountOf } from '@/core/gateway/failedItems';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { round } from '@/core/utils/numbers';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';
import { SpacerSize, Text, TextLevels, Title, TitleLevels, TypographyAlign, View } from '@/design/app';

import { PricedRow } from '../components/PricedRow';
import type { HeadSubRubric, SubRubric, Usage } from '../types';
import { findCountry, findTitle, sortYourService } from './usages';

interface SecondAccordionBodyProps {
  sousRub: SubRubric;
  /**
   * Needed for its label alone, which is shown for the services of others.
   */
  headRub: HeadSubRubric;
  /** The usages are of the operator's own services, rather than of those of others. */
  isYourService: boolean;
}

function UsageDetail({
  usage,
  sousRub,
  headRub,
  isYourService,
}: SecondAccordionBodyProps & { usage: Usage }) {
  const { dateUsage, proprietesUsageHorsForfait: properties, typeUsage } = usage;
  const cost = amountOf(usage, 'montantUsageTTC');
  // An unknown cost skips the rounding and stays undefined, and sortYourService then leaves out
  // the price row. A known one is rounded once, so the heading and the price row show the same
  // amount.
  const amount = cost === undefined ? undefined : round(cost, 2);
  // The filter drops the false of another's service as well as texts that were not found, so the
  // join leaves no blank line. An own service with both gives "Parking" above "Maroc".
  const title = [findTitle(typeUsage, properties), isYourService && findCountry(properties)].filter(Boolean);
  const rows = sortYourService(isYourService, dateUsage, amount, typeUsage, properties);
  return (
    <View style={styles.usage}>
      <Text level={TextLevels.THREE}>{formatDate(dateUsage, { format: DATE })}</Text>
      <PricedRow label={title.join('\n')} amount={amount} />
      {!isYourService && (
        <>
          <Title level={TitleLevels.SIX} style={styles.kind}>
            {headRub.libelle}
          </Title>
          <Title level={TitleLevels.SIX} style={styles.kind}>
            {sousRub.libelle}
          </Title>
        </>
      )}
      {rows.map(({ nom, valeur }, place) => (
        <View key={place} style={styles.row}>
          <Text level={TextLevels.TWO}>{nom}</Text>
          <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_RIGHT} style={styles.value}>
            {valeur}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** Every usage of a sub-rubric, with all that is known of it. */
export function SecondAccordionBody(props: SecondAccordionBodyProps) {
  return returnNotNullNorUndefinedArray(props.sousRub.usagesHorsForfait).map((usage, place) => (
    <UsageDetail key={place} usage={usage} {...props} />
  ));
}

const styles = StyleSheet.create({
  usage: { gap: SpacerSize.ONE, paddingBottom: SpacerSize.FOUR },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: SpacerSize.TWO },
  kind: { fontSize: 14, lineHeight: 21 },
  value: { flexShrink: 1 },
});
