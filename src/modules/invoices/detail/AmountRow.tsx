import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { format } from '@/core/utils/money';
import { Price, SpacerSize, Text, TextLevels } from '@/design/app';
import type { PriceLevel } from '@/design/app';

interface AmountRowProps {
  /** What the amount is for. */
  children: ReactNode;
  /** Left out when it is unknown. */
  amount: number | undefined;
  /** For a total. Without it the amount is plain text, since the cents of a small price can hardly be read. */
  level?: PriceLevel;
  testId?: string;
}

export function AmountRow({ children, amount, level, testId }: AmountRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.label}>{children}</View>
      {level ? (
        <Price amount={amount} level={level} testId={testId} />
      ) : (
        <Text level={TextLevels.TWO} testId={testId}>
          {amount !== undefined && Number.isFinite(amount) ? format(amount) : ''}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  label: { flex: 1 },
});
