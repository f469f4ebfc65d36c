import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { SpacerSize } from '@/design/app';

import { qrTextOf } from './sharing';
import type { WifiAccess } from './sharing';
import { t } from './wording.fr';

/** What another device scans to join the network. */
export const WifiCode = ({ access }: { access: WifiAccess }) => (
  <View accessible role="img" aria-label={t('modules.boxHandler.qrCode')} style={styles.code}>
    <QRCode value={qrTextOf(access)} size={200} />
  </View>
);

const styles = StyleSheet.create({
  // A scanner needs a blank margin around the code.
  code: { alignSelf: 'center', padding: SpacerSize.FOUR },
});
