/*
 * Shows the name and key of the box's main Wi-Fi and leads on to changing or sharing them. The
 * card watches the store, so new bands there redraw it, as does another chosen band. That choice
 * and the sharing dialog are state of this card alone; a change goes to another screen, with the
 * shown band among its parameters.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Link, SegmentControl, SegmentControlItem, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { getWireless } from '../api/wireless';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useApiCall, useRereadAfterRenewal } from '../hooks/useApiCall';
import { useBoxParams } from '../navigation/useBoxParams';
import { leaveSetUp } from '../setUp/leaveSetUp';
import type { WifiBand } from '../wifiBands';
import { BandModal } from './BandModal';
import { Credentials, WifiButtons, WifiCard } from './WifiCard';
import { WifiModal } from './WifiModal';
import { t } from './wording.fr';

interface BandChoiceProps {
  bands: WifiBand[];
  chosen: WifiBand;
  onChoose: (band: WifiBand) => void;
}

function BandChoice({ bands, chosen, onChoose }: BandChoiceProps) {
  const [isExplaining, setExplaining] = useState(false);
  // The control's key joins the bands, so it is built anew when they change and begins at the
  // right `activeIndex`.
  return (
    <>
      <Text testId="availableWifiBands">{t('modules.boxHandler.availableWifiBands')}</Text>
      <Text testId="selectedWifiBand">{t('modules.boxHandler.selectedWifiBand', { band: chosen })}</Text>
      <SegmentControl key={bands.join()} marginless activeIndex={bands.indexOf(chosen)}>
        {bands.map((band) => (
          <SegmentControlItem key={band} onClick={() => onChoose(band)}>
            {band}
          </SegmentControlItem>
        ))}
      </SegmentControl>
      <Link testId="chooseBandLinkLabel" onClick={() => setExplaining(true)}>
        {t('modules.boxHandler.chooseBandLinkLabel')}
      </Link>
      <BandModal openModal={isExplaining} onClose={() => setExplaining(false)} bands={bands} />
    </>
  );
}

interface MyWifiProps {
  tag?: { bandWifi?: (band: string) => void; changePwd?: () => void; onBoardingButton?: () => void };
  isWifiGuestOpen?: boolean;
}

/** The card of the main network, band by band where each has its own name. */
export const MyWifi = observer(function MyWifi({ tag, isWifiGuestOpen }: MyWifiProps) {
  const { bands, wifiUnified } = useStores().wirelessStore;
  const { isOnboarding } = useBoxParams();
  const call = useApiCall(getWireless);
  useRereadAfterRenewal(call);
  const [chosenBand, setChosenBand] = useState<WifiBand>();
  // Until it is asked for, the dialog needn't read the Wi-Fi too.
  const [isSharing, setSharing] = useState<boolean>();
  // A unified Wi-Fi ignores the choice, and a band that is gone falls back to the first: with 5
  // GHz chosen and only 2.4 GHz left, 2.4 GHz is shown. Without bands it is undefined, and the
  // card is told that nothing is known.
  const shown = bands.find(({ band }) => !wifiUnified && band === chosenBand) ?? bands[0];

  function choose(band: WifiBand) {
    // The tag gets the band without its spaces, the state the value itself, which has to match
    // `band` in the store.
    tag?.bandWifi?.(band.replace(/\s/g, ''));
    setChosenBand(band);
  }

  function change() {
    tag?.changePwd?.();
    navigate(boxHandlerScreenList.CUSTOMIZE_WIFI_SCREEN, {
      isWifiGuestOpen,
      selectedWifiInfo: shown,
      wifiUnified,
    });
  }

  function keepPassword() {
    leaveSetUp();
    tag?.onBoardingButton?.();
  }

  // False outside the set-up, so the card then gets no button for its footer.
  const exit = isOnboarding && (
    <Button variant="SECONDARY" testId="onBoardingWifiKeepPwd" onClick={keepPassword}>
      {t('onBoardingWifiKeepPwd')}
    </Button>
  );
  // `isSharing` is undefined before the first tap; closing sets it to false, so the dialog stays
  // mounted and is merely told to close.
  return (
    <WifiCard title={t('modules.boxHandler.myWifi')} call={call} isKnown={!!shown} footer={exit}>
      {!wifiUnified && shown && (
        <BandChoice bands={bands.map(({ band }) => band)} chosen={shown.band} onChoose={choose} />
      )}
      <Credentials nameLabel={t('modules.boxHandler.wifiTitleLabel')} access={shown} />
      <WifiButtons
        shareLabel={t('modules.boxHandler.shareWifi')}
        onChange={change}
        onShare={() => setSharing(true)}
      />
      {isSharing !== undefined && <WifiModal openModal={isSharing} onClose={() => setSharing(false)} />}
    </WifiCard>
  );
});
