import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { Loader, SpacerSize, View } from '@/design/app';
import { live } from '@/design/helpers/spoken';
import { getColorStyle } from '@/design/theme';
import { navigate } from '@/navigation/navigate';
import { BarcodeScanner } from '@/platform/camera';
import { useTracking1508 } from '@/screenHelpers/tags/tagPlan';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { BoxScreen } from '../components/BoxScreen';
import { CenteredText, CenteredTitle } from '../components/pieces';
import { PermissionHandler } from './PermissionHandler';
import { useConnectWithCarema } from './useConnectWithCarema';
import { t } from './wording.fr';

const Loading = () => (
  <BoxScreen background="white" scroll={{ centerContent: true }}>
    <View align="ALIGNED_CENTER">
      <Loader />
    </View>
    <CenteredTitle level="ONE" testId="onBoardingLoadingTitle">
      {t('onBoardingLoading.title')}
    </CenteredTitle>
    <CenteredText level="TWO" testId="onBoardingLoadingDescription">
      {t('onBoardingLoading.description')}
    </CenteredText>
  </BoxScreen>
);

/** Reads the name and the key of the box's Wi-Fi from its label. */
export function CameraScreen() {
  const { kaleon } = useStores();
  const { isLoading, missing, handleCode } = useConnectWithCarema();
  const isFocused = useIsFocused();
  const [isWaiting, setWaiting] = useState(false);
  // Of two codes in view, the camera may tell the same one for ever.
  const notice = isWaiting
    ? t('modules.boxHandler.cameraTaken')
    : missing && t(`modules.boxHandler.scanMissing.${missing}`);
  useTracking1508();

  function onError(error: Error) {
    kaleon.traceError(error, 'cameraModal');
    navigate(boxHandlerScreenList.SCAN_ERROR);
  }

  if (isLoading) return <Loading />;
  return (
    <BoxScreen scroll={false} padded={false}>
      <PermissionHandler>
        {isFocused && <BarcodeScanner onCode={handleCode} onError={onError} onWait={setWaiting} />}
        {notice && (
          <View {...live} style={styles.notice}>
            <CenteredText level="TWO">{notice}</CenteredText>
          </View>
        )}
      </PermissionHandler>
    </BoxScreen>
  );
}

const styles = StyleSheet.create({
  notice: { padding: SpacerSize.FOUR, backgroundColor: getColorStyle('WHITE') },
});
