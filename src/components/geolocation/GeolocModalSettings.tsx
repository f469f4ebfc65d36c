import { StyleSheet, View } from 'react-native';

import { Button, SpacerSize, Text, Title } from '@/design/app';
import { settings } from '@/platform/settings';

import { t } from './wording.fr';

const texts = 'modules.myAccount.favoriteShop.geolocModal';

interface GeolocModalSettingsProps {
  showTitle?: boolean;
  onClose: () => void;
}

/** For the body of a modal: leads to the system's settings, where alone a refused location can be allowed. */
export function GeolocModalSettings({ showTitle = true, onClose }: GeolocModalSettingsProps) {
  function openSettings() {
    void settings.openApplicationPage();
    onClose();
  }

  return (
    <View style={styles.block}>
      {showTitle && <Title level="FIVE">{t(`${texts}.errorTitle`)}</Title>}
      <Text level="TWO">{t(`${texts}.errorDescription`)}</Text>
      <Button onClick={openSettings}>{t(`${texts}.errorButton`)}</Button>
      <Button variant="SECONDARY" onClick={() => onClose()}>
        {t(`${texts}.errorSecondaryButton`)}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: SpacerSize.FOUR } });
