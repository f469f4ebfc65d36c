import { format } from '@/core/utils/money';
import { Text } from '@/design/editions/orderTracking';

import type { ExplainedPrice, PriceLine } from '../rules/prices';
import { Hint, Row, Stack, Strong, Wide } from './pieces';

const looks = { total: Strong, line: Text, detail: Hint };

/** An amount that nobody has said is left out. */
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
      {amount !== undefined && <Words>{format(amount, period)}</Words>}
    </Row>
  );
}

export const PriceLines = ({ lines, period }: { lines: PriceLine[]; period?: string }) =>
  lines.map((line, place) => <Amount key={place} {...line} period={period} />);

export const Explained = ({ price, details, period }: ExplainedPrice & { period?: string }) => (
  <Stack dense>
    <Amount {...price} period={period} />
    {details.map((line, place) => (
      <Amount key={place} {...line} period={period} look="detail" />
    ))}
  </Stack>
);
