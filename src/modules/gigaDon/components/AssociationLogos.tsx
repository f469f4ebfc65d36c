import { StyleSheet } from 'react-native';

import type { Association } from '@/core/config/featureSections';
import { Image, SpacerSize, Text, View } from '@/design/app';

/** Associations side by side, each with its name below its logo. */
export const AssociationLogos = ({ associations }: { associations: Association[] }) => (
  <View style={styles.row}>
    {associations.map((association) => (
      <View key={association.idAssociation} style={styles.association}>
        <Image src={association['logo-association']} width={70} height={61} resizeMode="contain" />
        <Text level="THREE" typo="has-text-centered">
          {association['libelle-association']}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SpacerSize.TWO },
  association: { flexGrow: 1, flexBasis: 70, maxWidth: 92, alignItems: 'center' },
});
