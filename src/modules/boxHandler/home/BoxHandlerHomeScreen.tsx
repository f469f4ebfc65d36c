import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useInView } from '@/components/inView/InViewProvider';
import { RemoteImage } from '@/components/RemoteImage';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { isBox } from '@/core/utils/lineTypes';
import { InteractionStudio, keyBanner } from '@/modules/banners';
import { useLineDetails } from '@/modules/myLines';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useTracking1497 } from '@/screenHelpers/tags/tagPlan';

import { boxPictures } from '../boxPictures';
import { useBoxEntries } from '../cockpit/useBoxEntries';
import { Picture } from '../components/pieces';
import { useRereadAfterRenewal, useRereadAfterWebPage } from '../hooks/useApiCall';
import { useGetData } from '../hooks/useGetData';
import { SetUpNavigator } from '../navigation/SetUpNavigator';
import { isBoxExpected, wifiStatusOf } from '../reach';
import { boxConnectionMethod } from '../types';
import { MyWifi } from '../wifi/MyWifi';
import { MyWifiGuest } from '../wifi/MyWifiGuest';
import { BoxCards } from './BoxCards';
import { BoxEntries } from './BoxEntries';
import { t } from './wording.fr';

function taggedMethodOf({ boxLoginStore }: Stores): boxConnectionMethod {
  const expected = boxLoginStore.isDistantAvailable
    ? boxConnectionMethod.IHM_WAN
    : boxConnectionMethod.ADMIN_PASSWORD;
  return boxLoginStore.boxConnectionMethod === expected ? expected : boxConnectionMethod.OAUTH2;
}

const BoxHandlerNewHomeScreen = observer(function BoxHandlerNewHomeScreen() {
  const { dataStore, lineSelectoreStore, myLinesStore } = useStores();
  const { isBoxBannerEnabled, isWifiGuestEnabled } = useFlag('ENABLE_BOX_BANNER', 'ENABLE_WIFI_GUEST');
  const { checkAllInView } = useInView();
  const { tagCustomize } = useBoxEntries();
  const call = useGetData();
  useRereadAfterWebPage(call);
  useRereadAfterRenewal(call);
  useLineDetails(['products']);
  // A link may have led here while the current line's equipment is a phone.
  const photo = isBox(lineSelectoreStore.currentContract) && myLinesStore.equipment.devicePhotoLink;

  return (
    <Screen
      title={t('modules.boxHandler.newScreen.handleKubo')}
      scroll={{ onScroll: checkAllInView, onLayout: checkAllInView, scrollEventThrottle: 16 }}
    >
      {call.hasFailed && (
        <ErrorNotification title={t('modules.boxHandler.noResponse')} onRetry={call.retry} />
      )}
      <RemoteImage
        src={photo || null}
        width="100%"
        height={200}
        fallback={<Picture src={boxPictures.other.front} height={200} />}
      />
      <BoxCards hasFailed={call.hasFailed} />
      <BoxEntries />
      <MyWifi tag={{ changePwd: tagCustomize }} />
      {isWifiGuestEnabled && !dataStore.isZolv && <MyWifiGuest isWifiGuestOpen />}
      <InteractionStudio
        flag={isBoxBannerEnabled}
        analyticsName="App_handleKubo_bas"
        bannerKey={keyBanner.BOX_HANDLER_BANNER}
        cacheKey={keyBanner.BOX_HANDLER_BANNER}
        interactionEndPoint="handleKubo_banner_interaction_path"
        traceErrorScreenName="BoxHandlerNewHomeScreen"
      />
    </Screen>
  );
});

/**
 * The box's home; while the box is out of reach, the steps that lead to it. Under another screen it stays as it is, and
 * answers for nothing there.
 */
export const BoxHandlerHomeScreen = observer(function BoxHandlerHomeScreen() {
  const stores = useStores();
  const isExpected = isBoxExpected(stores);
  const isFocused = useIsFocused();
  const [isHome, setHome] = useState(isExpected);
  if (isFocused && isHome !== isExpected) setHome(isExpected);
  useTracking1497(
    `[gestionKuboStatutWifi=${wifiStatusOf(stores)}]`,
    `methodeConnexion=${taggedMethodOf(stores)}`,
  );
  return isHome ? <BoxHandlerNewHomeScreen /> : <SetUpNavigator handleKubo />;
});
