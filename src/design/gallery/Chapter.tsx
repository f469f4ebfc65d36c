import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, Title } from '../app';

/** What a page shows: a component in one state, under the name of that state. */
export type Specimen = [name: string, element: ReactNode];

export interface Page {
  /** The edition that it shows; the application's own without it. */
  edition?: string;
  name: string;
  specimens: Specimen[];
}

export function Chapter({ edition, name, specimens }: Page) {
  return (
    <>
      <Title level="ONE">{name}</Title>
      {!!edition && <Title subtitle>{edition}</Title>}
      {specimens.map(([state, element]) => (
        <View key={state} style={styles.specimen}>
          <Text level="THREE" typo="has-text-disabled" style={styles.name}>
            {state}
          </Text>
          {element}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  specimen: { marginTop: 24 },
  name: { marginBottom: 8 },
});
