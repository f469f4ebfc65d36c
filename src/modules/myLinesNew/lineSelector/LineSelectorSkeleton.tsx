import { StyleSheet } from 'react-native';

import { Column, Columns, Title, TitleLevels } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

/** Stands for the strip until the lines are known. */
export const LineSelectorSkeleton = () => (
  <Columns style={styles.row}>
    {[1, 2, 3].map((key) => (
      <Column key={key}>
        <Title skeleton level={TitleLevels.ONE}>
          000000
        </Title>
      </Column>
    ))}
  </Columns>
);

const styles = StyleSheet.create({ row: { paddingHorizontal: pageMargin } });
