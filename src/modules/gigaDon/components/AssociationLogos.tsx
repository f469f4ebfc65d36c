import { StyleSheet } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import type { Association } from '@/core/config/featureSections';
import { Image, SpacerSize, Text, View } from '@/design/app';

import { logo } from './GigaDonWidget';

/** The heart of the gifts stands for a logo that can't be had. */
export const AssociationLogo = ({ association }: { association: Association }) => (
  <RemoteImage
    src={association['logo-association']}
    width={70}
    height={61}
    fallback={<Image src={logo} width={70} height={61} />}
  />
);

/** Associations side by side, each with its name below its logo. */
export const AssociationLogos = ({ associations }: { associations: Association[] }) => (
  <View style={styles.row}>
    {associations.map((association) => (
      <View key={association.idAssociation} style={styles.association}>
        <AssociationLogo association={association} />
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
