import { format } from '@/core/utils/money';
import { Text } from '@/design/editions/orderTracking';

import type { PriceLine } from '../rules/prices';
import { Hint, Row, Stack, Strong, Wide } from './pieces';

const looks = { total: Strong, line: Text, detail: Hint };

export function Amount({
  label,
  amount,
  period,
  look = 'line',
}: PriceLine & { period?: string; look?: keyof typeof looks }) {
  const Words = looks[look];
  return (
    <Row>
      <Wide>
        <Words>{label}</Words>
      </Wide>
      <Words>{format(amount, period)}</Words>
    </Row>
  );
}

export const PriceLines = ({ lines, period }: { lines: PriceLine[]; period?: string }) =>
  lines.map((line, place) => <Amount key={place} {...line} period={period} />);

/** A price, and below it the lines that explain it: these are part of it, and don't add to it. */
export function ExplainedPrice({
  lines: [price, ...details],
  period,
}: {
  lines: PriceLine[];
  period?: string;
}) {
  if (!price?.label) return null;
  const telling = details.filter(({ amount }) => amount !== 0 && amount !== price.amount);
  return (
    <Stack dense>
      <Amount {...price} period={period} />
      {telling.map((line, place) => (
        <Amount key={place} {...line} period={period} look="detail" />
      ))}
    </Stack>
  );
}
