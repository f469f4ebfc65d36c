import { StyleSheet } from 'react-native';

import { Card, Radio, ScrollView, SpacerSize, Text, View } from '@/design/app';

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
      <ScrollView scrollDirection="HORIZONTAL" contentContainerStyle={styles.group}>
        {names.map((name) => (
          <Card key={name} style={styles.card}>
            <Radio label={labelOf(name)} checked={name === chosen} onChange={() => onChoose(name)} />
          </Card>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: SpacerSize.TWO },
  card: { width: 'auto', paddingHorizontal: SpacerSize.THREE, paddingVertical: SpacerSize.TWO },
});
