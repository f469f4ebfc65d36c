import { StyleSheet } from 'react-native';

import { Card, Radio, ScrollView, SpacerSize, Text, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

interface ChoicesProps {
  caption: string;
  names: readonly string[];
  chosen: string;
  onChoose: (name: string) => void;
  labelOf?: (name: string) => string;
}

/** A row of cards, of which one is chosen. */
export function Choices({ caption, names, chosen, onChoose, labelOf = String }: ChoicesProps) {
  return (
    <View role="radiogroup" aria-label={caption} style={styles.group}>
      <Text level="TWO" typo="has-text-weight-semibold">
        {caption}
      </Text>
      <ScrollView scrollDirection="HORIZONTAL" style={styles.toTheEdges} contentContainerStyle={styles.row}>
        {names.map((name) => (
          <Card key={name} style={styles.card}>
            <Radio label={labelOf(name)} checked={name === chosen} onChange={() => onChoose(name)} />
          </Card>
        ))}
      </ScrollView>
    </View>
  );
}

/** What the scrolling row would cut off otherwise. */
const shadow = SpacerSize.TWO;

const styles = StyleSheet.create({
  group: { gap: SpacerSize.TWO },
  toTheEdges: { marginHorizontal: -pageMargin, marginVertical: -shadow },
  row: { gap: SpacerSize.TWO, paddingHorizontal: pageMargin, paddingVertical: shadow },
  card: { width: 'auto', paddingHorizontal: SpacerSize.THREE, paddingVertical: SpacerSize.TWO },
});
