import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import { Alert, StatusState, Switch, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import {
  getWifiGuestInfo,
  getWifiGuestStatus,
  updateWifiGuestStatus,
  wifiGuestEnabledStatus,
} from '../api/guestWifi';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Line } from '../components/rows';
import { joinCalls, useApiCall, useRereadAfterRenewal } from '../hooks/useApiCall';
import { useBoxWrite } from '../hooks/useBoxWrite';
import { accessOf } from './sharing';
import { Credentials, WifiButtons, WifiCard } from './WifiCard';
import { WifiGuestModal } from './WifiModal';
import { t } from './wording.fr';

/** The card of the guests' network, with its switch. It can be used whatever the box tells of its state. */
export const MyWifiGuest = observer(function MyWifiGuest({ isWifiGuestOpen }: { isWifiGuestOpen?: boolean }) {
  const stores = useStores();
  const { wifiGuestData, wifiGuestEnabledStatus: isOn, isWifiGuestStatusKnown } = stores.wirelessStore;
  const status = useApiCall(getWifiGuestStatus);
  const info = useApiCall(getWifiGuestInfo);
  const call = joinCalls(status, info);
  // Not its state: the switch can't be used while that is read.
  useRereadAfterRenewal(info);
  const [hasAsked, setHasAsked] = useState(false);
  if (!status.isLoading && !hasAsked) setHasAsked(true);
  const { send, isBusy, hasFailed, isThere, dismiss, sayAccepted } = useBoxWrite('guests');
  const tagClick = useClickTag();
  const [isSharing, setSharing] = useState<boolean>();
  const switchLabel = t('modules.boxHandler.wifiTitleGuestToggle');
  const shareLabel = t('modules.boxHandler.shareGuestWifi');

  async function toggle() {
    tagClick({ actionclic: ActionClic.SELECTION, categorieclic: 'Wifi_invite', nomclic: switchLabel });
    const wanted = isOn ? wifiGuestEnabledStatus.DISABLE : wifiGuestEnabledStatus.ENABLE;
    if ((await send(() => updateWifiGuestStatus(stores, wanted))) !== 'accepted') {
      // The box may have switched it although its response was late.
      await status.retry();
      if (stores.wirelessStore.wifiGuestEnabledStatus !== !!wanted) return;
      dismiss();
    }
    if (isThere()) sayAccepted();
  }

  function share() {
    tagClick({ categorieclic: 'Wifi_invite', nomclic: shareLabel });
    setSharing(true);
  }

  return (
    <WifiCard title={t('modules.boxHandler.myWifiGuest')} call={call} isKnown={hasAsked}>
      <Line
        end={
          <Switch
            aria-label={switchLabel}
            checked={isOn}
            disabled={isBusy || call.isLoading}
            onChange={() => void toggle()}
          />
        }
      >
        <Text level="ONE" testId="wifiTitleLabel" typo={isOn ? 'has-text-weight-semibold' : undefined}>
          {switchLabel}
        </Text>
      </Line>
      <Alert display={hasFailed} status={StatusState.ERROR} title={t('modules.boxHandler.writeError')} />
      {(isOn || !isWifiGuestStatusKnown) && !isBusy && (
        <>
          <Alert
            status={StatusState.INFO}
            title={shareLabel}
            description={t('modules.boxHandler.wifiGuestDescriptionAlert')}
          />
          {!!wifiGuestData.id && (
            <Credentials
              nameLabel={t('modules.boxHandler.wifiTitleGuestLabel')}
              access={accessOf(wifiGuestData)}
            />
          )}
          <WifiButtons
            shareLabel={shareLabel}
            onChange={() => navigate(boxHandlerScreenList.CUSTOMIZE_WIFI_SCREEN, { isWifiGuestOpen })}
            onShare={share}
          />
        </>
      )}
      {isSharing !== undefined && <WifiGuestModal openModal={isSharing} onClose={() => setSharing(false)} />}
    </WifiCard>
  );
});
