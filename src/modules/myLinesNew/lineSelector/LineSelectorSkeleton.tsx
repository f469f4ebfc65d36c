import { StyleSheet } from 'react-native';

import { Column, Columns, Title, TitleLevels } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

/** Stands for the strip until the lines are known. */
export const LineSelectorSkeleton = () => (
  <Columns verticalAlign="ALIGNED_CENTER" style={styles.row}>
    {[1, 2, 3].map((key) => (
      <Column key={key}>
        <Title skeleton level={TitleLevels.ONE}>
          000000
        </Title>
      </Column>
    ))}
  </Columns>
);

// As high as the strip, so that nothing moves when the lines come.
const styles = StyleSheet.create({ row: { minHeight: 76, paddingHorizontal: pageMargin } });
