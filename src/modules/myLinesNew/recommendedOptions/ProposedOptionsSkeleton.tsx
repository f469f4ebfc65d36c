import { StyleSheet, View } from 'react-native';

import { Column, Columns, Icon, IconName, Text, TextLevels } from '@/design/app';

/** Stands where the way to all options and the first three of a line will be. */
export const ProposedOptionsSkeleton = () =>
  ['Ajouter une option', 'Une option', 'Une autre option', 'Une option'].map((text, place) => (
    <View key={place} style={styles.row}>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Column narrow>
          <Icon skeleton name={IconName.SAMPLES} />
        </Column>
        <Column>
          <Text skeleton level={TextLevels.TWO}>
            {text}
          </Text>
        </Column>
      </Columns>
    </View>
  ));

// As high as the rows that come.
const styles = StyleSheet.create({ row: { minHeight: 44, justifyContent: 'center' } });
