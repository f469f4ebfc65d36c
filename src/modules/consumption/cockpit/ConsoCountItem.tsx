/*
 * Sets a label and its value side by side, the value in a narrow column at the right. The value
 * arrives as finished text, so a dash fits as well as a price.
 */
import { Column, Columns, Text, TextLevels, TypographyAlign, TypographyBold } from '@/design/app';

export function ConsoCountItem({ label, value }: { label: string; value: string }) {
  return (
    <Columns verticalAlign="ALIGNED_CENTER">
      <Column>
        <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {label}
        </Text>
      </Column>
      <Column narrow>
        <Text level={TextLevels.ONE} typo={TypographyAlign.TEXT_RIGHT}>
          {value}
        </Text>
      </Column>
    </Columns>
  );
}
