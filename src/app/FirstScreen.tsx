import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { t } from '@/core/wording/t';
import { Text } from '@/design/components/Text';
import { View } from '@/design/components/View';
import { getColorStyle } from '@/design/theme';
import { device } from '@/platform/device';

export const FirstScreen = observer(function FirstScreen() {
  return (
    <View flexable style={styles.screen}>
      <Text level="ONE" style={styles.greeting}>
        {t('common.welcome')}
      </Text>
      <Text level="THREE">{t('common.versionSmall', { appVersion: device.appVersion() })}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getColorStyle('BACKGROUND'),
  },
  greeting: { fontFamily: 'valmorin_speak_bold', fontSize: 28, lineHeight: 36 },
});
