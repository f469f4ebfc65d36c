import { StyleSheet, View } from 'react-native';

import { Column, Columns, Icon, IconName, Text, TextLevels } from '@/design/app';

/** Stands where so many options or bonuses will be. */
export const ProposedOptionsSkeleton = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, place) => (
    <View key={place} style={styles.row}>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column narrow>
          <Icon skeleton name={IconName.SAMPLES} />
        </Column>
        <Column>
          <Text skeleton level={TextLevels.TWO}>
            {place % 2 ? 'Une option' : 'Une autre option'}
          </Text>
        </Column>
      </Columns>
    </View>
  ));

// As high as the rows that come.
const styles = StyleSheet.create({ row: { minHeight: 44, justifyContent: 'center' } });
