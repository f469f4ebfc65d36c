import { useEffect, useRef } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useTracking1500, useTracking1501 } from '@/screenHelpers/tags/tagPlan';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Question } from '../components/Question';
import { wifiStatusOf } from '../reach';
import { WifiBand } from '../wifiBands';
import type { WifiInfo } from '../wifiBands';
import { t } from './wording.fr';

interface ConfirmationModalProps {
  openModal: boolean;
  /** Called once the warning has left the screen, so that the host may open another dialog. */
  onValidate: () => void;
  /** Closes it, after either answer. */
  onCancel: () => void;
}

/** Warns that a change of the Wi-Fi disconnects every device. */
export function ConfirmationModal({ openModal, onValidate, onCancel }: ConfirmationModalProps) {
  const stores = useStores();
  const isValidated = useRef(false);
  const sendPage = useTracking1500();
  const tagOpening = useEffectEvent(() => sendPage(`gestionKuboStatutWifi=${wifiStatusOf(stores)}`));
  useEffect(() => {
    if (openModal) tagOpening();
  }, [openModal]);

  function validate() {
    isValidated.current = true;
    onCancel();
  }

  function finish() {
    if (isValidated.current) onValidate();
    isValidated.current = false;
  }

  return (
    <Question
      isOpen={openModal}
      title={t('modules.boxHandler.updateWarning')}
      text={t('modules.boxHandler.updateWarningDisconnect')}
      textTestId="updateWarning"
      primary={{ label: t('common.validate'), testId: 'btnValidate', onClick: validate }}
      secondary={{ label: t('common.cancel'), testId: 'btnCancel', onClick: onCancel }}
      onModalHide={finish}
    />
  );
}

interface ProposeBandModalProps {
  openModal: boolean;
  /** Another band than the one that is being changed. */
  wifiInfo?: WifiInfo;
  /** Why they can't all take this name. */
  problem?: string;
  /** All bands are to change. */
  onValidate: () => void;
  /** Only this band is to change. */
  onCancel: () => void;
  onClose?: () => void;
}

export function ProposeBandModal({
  openModal,
  wifiInfo,
  problem,
  onValidate,
  onCancel,
  onClose,
}: ProposeBandModalProps) {
  const texts = 'modules.boxHandler.modal';
  useTracking1501(openModal);
  return (
    <Question
      isOpen={openModal}
      title={t(`${texts}.title`, { band: wifiInfo?.band ?? WifiBand.BAND_2_4 })}
      text={t(`${texts}.desc`)}
      textTestId="boxHandlerUpdateOtherBand"
      primary={{ label: t(`${texts}.applyCta`), testId: 'proposeBandModalNoButton', onClick: onCancel }}
      secondary={{
        label: t(`${texts}.cancelCta`),
        testId: 'proposeBandModalYesButton',
        disabled: !!problem,
        onClick: onValidate,
      }}
      onClose={onClose}
    >
      {!!problem && <Text>{problem}</Text>}
    </Question>
  );
}

/** Offers the set-up's Wi-Fi step, or the home tab. */
export function OnBoardingLoginModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const texts = 'modules.boxHandler.onBoardingModal';
  const leaveFor = (route: 'WifiTutoScreen' | 'HomeScreen') => () => {
    onClose();
    navigate(route);
  };
  return (
    <Question
      isOpen={isOpen}
      title={t(`${texts}.title`)}
      text={t(`${texts}.desc`)}
      textTestId="boxHandlerOnBoardingModalTitle"
      primary={{
        label: t(`${texts}.buttonUp`),
        testId: 'boxHandlerOnBoardingModalButtonUp',
        onClick: leaveFor(boxHandlerScreenList.WIFI_TUTO),
      }}
      secondary={{
        label: t(`${texts}.onBoardingFooterButton`),
        testId: 'boxHandleronBoardingFooterButton',
        onClick: leaveFor(BottomTapScreens.HOME_SCREEN),
      }}
      onClose={onClose}
    />
  );
}
