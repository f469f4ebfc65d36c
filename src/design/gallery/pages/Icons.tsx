/*
 * Shows the application's icons by size, colour and state, and ends with a catalogue of every
 * name. Sizes, colours and names are read from the application's own enumerations, so additions to
 * them show up by themselves. Two local components do the arranging: a wrapping row for short sets
 * and a grid for the catalogue.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconColor, IconName, IconSize, Text } from '../../app';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;

/**
 * Shelf and AllNames can be used before their definitions because function declarations are
 * hoisted. The styles they read are a const defined at the end, which works because the components
 * run at rendering, after the module has loaded. The unknown name is deliberate and shows what
 * Icon does with a name it lacks.
 */
export const icons: Specimen[] = [
  [
    'Tailles',
    <Shelf>
      {Object.values(IconSize).map((size) => (
        <Icon key={size} name={IconName.WIFI} size={size} />
      ))}
    </Shelf>,
  ],
  [
    'Couleurs',
    <Shelf>
      {Object.values(IconColor).map((color) => (
        <Icon key={color} name={IconName.BELL} color={color} />
      ))}
    </Shelf>,
  ],
  [
    'circled',
    <Shelf>
      {Object.values(IconSize).map((size) => (
        <Icon key={size} circled name={IconName.MOBILE} size={size} />
      ))}
    </Shelf>,
  ],
  ['circled, fond', <Icon circled name={IconName.CHECK} color="SUCCESS" backgroundColor="SUCCESS_FADE" />],
  [
    'skeleton',
    <Shelf>
      {Object.values(IconSize).map((size) => (
        <Icon key={size} skeleton size={size} />
      ))}
    </Shelf>,
  ],
  ['onClick', <Icon name={IconName.PENCIL} accessibilityLabel="Modifier" onClick={nothing} />],
  ['Nom inconnu', <Icon name="tsr-nowhere" />],
  ['Tous les noms', <AllNames />],
];

function Shelf({ children }: { children: ReactNode }) {
  return <View style={styles.shelf}>{children}</View>;
}

/**
 * The caption comes from the key and the picture from the value: PLUS_CIRCLE is printed as "plus
 * circle".
 */
function AllNames() {
  return (
    <View style={styles.all}>
      {Object.entries(IconName).map(([name, value]) => (
        <View key={name} style={styles.named}>
          <Icon name={value} size="medium" />
          <Text level="FOUR" typo="has-text-centered">
            {name.toLowerCase().replaceAll('_', ' ')}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A width of 25% puts four names on each line of the catalogue; the spacing is padding inside the
 * cell, since a gap between cells would leave room for only three.
 */
const styles = StyleSheet.create({
  shelf: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  all: { flexDirection: 'row', flexWrap: 'wrap' },
  named: { width: '25%', alignItems: 'center', gap: 4, paddingVertical: 8, paddingHorizontal: 2 },
});
