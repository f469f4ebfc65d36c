import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconName, IconSize, Image, SpacerSize } from '@/design/app';

/** A device's photo, or an icon where the catalogue has none. */
export const DevicePicture = ({ link, icon }: { link: string; icon: IconName }) =>
  link ? (
    <Image src={link} width="100%" height={100} />
  ) : (
    <Icon name={icon} size={IconSize.HUGE} align="ALIGNED_CENTER" />
  );

/** What is said of a phone, with its picture beside it. */
export const DeviceRow = ({ photoLink, children }: { photoLink: string; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.texts}>{children}</View>
    <View style={styles.picture}>
      <DevicePicture link={photoLink} icon={IconName.MOBILE} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  texts: { flex: 3, gap: SpacerSize.TWO },
  picture: { flex: 1 },
});
