import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';

import { useStores } from '@/core/stores';
import { isAndroid } from '@/core/utils/device';
import { Button, IconName, IconSize, Text } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { navigate } from '@/navigation/navigate';
import { settings } from '@/platform/settings';
import { useTracking1507 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { BoxScreen } from '../components/BoxScreen';
import { CenteredText, CenteredTitle, IconRow, Panel, Picture } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { isBoxReachable } from '../reach';
import { Footer } from '../setUp/Footer';
import { Warning } from '../signIn/PasswordFrame';
import { managementPage } from '../tagPages';
import { NewWifi } from './NewWifi';
import { t } from './wording.fr';

const scanPicture = require('@/assets/heroOnboarding/boxScan.webp') as ImageSource;
const zolvPicture = require('@/assets/heroOnboarding/qrZolv.webp') as ImageSource;

const TutoBoxCard = ({ icon, text }: { icon: string; text: string }) => (
  <Panel>
    <IconRow icon={icon} size={IconSize.MEDIUM}>
      <Text level="THREE">{text}</Text>
    </IconRow>
  </Panel>
);

function TutoBoxScreen() {
  const tagClick = useClickTag(managementPage('Connexion_telephone_a_ma_kubo'));
  useTracking1507(useBoxParams().parentScreen);

  function scan() {
    tagClick({ categorieclic: 'Gestion_Kubo', nomclic: 'Je_scanne_l_etiquette' });
    navigate(boxHandlerScreenList.CAMERA);
  }

  return (
    <BoxScreen>
      <Picture src={scanPicture} height={180} />
      <CenteredTitle level="THREE">{t('onBoardingConnexionPhoneToKubo')}</CenteredTitle>
      <CenteredText level="THREE">{t('onBoardingConnexionKuboService')}</CenteredText>
      <Warning title={t('onBoardingConnexionModifyPwd')} />
      <TutoBoxCard icon={IconName.WIFI} text={t('onBoardingConnexionConnectPhonScan')} />
      <TutoBoxCard icon={IconName.CAMERA} text={t('onBoardingConnexionCam')} />
      <Button variant="PRIMARY" onClick={scan}>
        {t('onBoardingConnexionScan')}
      </Button>
    </BoxScreen>
  );
}

/** A Zolv box has no bar codes: its Wi-Fi is joined in the phone's settings. */
const ZolvConnection = observer(function ZolvConnection() {
  const stores = useStores();
  const { isOnboarding } = useBoxParams();
  const isFocused = useIsFocused();
  const isReachable = isBoxReachable(stores);
  const hasGoneOn = useRef(false);

  // Whoever was elsewhere goes on when they are back, and whoever steps back stays.
  useEffect(() => {
    if (!isReachable) hasGoneOn.current = false;
    if (!isOnboarding || !isFocused || !isReachable || hasGoneOn.current) return;
    hasGoneOn.current = true;
    navigate(boxHandlerScreenList.ADMIN_HOME, {});
  }, [isFocused, isOnboarding, isReachable]);

  const openSettings = () =>
    void settings.openWifiPage().catch((error: unknown) => stores.kaleon.traceError(error, 'ZolvConnection'));

  return (
    <BoxScreen footer={isOnboarding && <Footer />}>
      <Picture src={zolvPicture} height={170} />
      <CenteredTitle level="THREE">{t('modules.boxHandler.connectMonPhoneToKubo')}</CenteredTitle>
      <CenteredText level="TWO">{t('modules.boxHandler.accessKuboServices')}</CenteredText>
      <Panel>
        <IconRow icon={IconName.BOX_ZOLV} size={IconSize.LARGE}>
          <Text>{t('modules.boxHandler.qrCodeConnection')}</Text>
        </IconRow>
      </Panel>
      {isAndroid && (
        <Button variant="PRIMARY" onClick={openSettings}>
          {t('modules.boxHandler.seePhoneParameter')}
        </Button>
      )}
    </BoxScreen>
  );
});

/** Explains how the phone gets on the Wi-Fi of the customer's model. */
export const KuboConnection = observer(function KuboConnection() {
  const { dataStore, wirelessStore } = useStores();
  if (wirelessStore.newAccess) return <NewWifi access={wirelessStore.newAccess} />;
  return dataStore.isZolvFromLine ? <ZolvConnection /> : <TutoBoxScreen />;
});
