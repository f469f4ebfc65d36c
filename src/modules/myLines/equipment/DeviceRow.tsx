import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RemoteImage } from '@/components/RemoteImage';
import { Icon, IconName, IconSize, SpacerSize } from '@/design/app';

/** A device's photo, or an icon where there is none. */
export const DevicePicture = ({ link, icon }: { link: string; icon: IconName }) => (
  <RemoteImage
    src={link}
    width="100%"
    height={100}
    fallback={<Icon name={icon} size={IconSize.HUGE} align="ALIGNED_CENTER" />}
  />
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
