import { Column, Columns, Price, PriceLevel, Text, TextLevels } from '@/design/app';

interface LabelAndPriceProps {
  label: string;
  /** In euros. */
  price?: number;
  /** What belongs to a box is part of its price, and has none of its own. */
  isTypelineFix?: boolean;
  level?: PriceLevel;
  period?: string;
}

export function LabelAndPrice(props: LabelAndPriceProps) {
  const { label, price, isTypelineFix, level = PriceLevel.FIVE, period = 'mois' } = props;
  return (
    <Columns verticalAlign="ALIGNED_CENTER">
      <Column>
        <Text level={TextLevels.TWO}>{label}</Text>
      </Column>
      {price !== undefined && !isTypelineFix && (
        <Column narrow align="ALIGNED_END">
          <Price amount={price} level={level} period={period} />
        </Column>
      )}
    </Columns>
  );
}
