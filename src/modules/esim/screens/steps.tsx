import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button, Icon, IconColor, IconName, IconSize, Link, Loader } from '@/design/app';
import { navigate, navigateUnchecked } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { eSimScreen } from '../enums';
import { useEsim } from '../useEsim';
import { Step } from './Step';
import type { StepProps } from './Step';
import { useInstallation } from './useInstallation';
import { t } from './wording.fr';

const text = (name: string) => t(`modules.esim.${name}`);

const onThisPhone = 'Installation_esim_ce_telephone';
const onAnotherPhone = 'Installation_esim_autre_telephone';

export function EsimDownloading({ onChangeScreen }: StepProps) {
  const { install } = useInstallation();
  const start = useEffectEvent(
    () =>
      void install((success) => onChangeScreen(success ? eSimScreen.ESIM_SUCCESS : eSimScreen.ESIM_ERROR)),
  );
  useEffect(() => start(), []);
  return (
    <Step
      page={onThisPhone}
      title={text('one-click.title')}
      picture={<Loader />}
      description={text('one-click.description')}
    />
  );
}

/** A link names no route to return to, and the card names one that no navigator has. */
const wayBack = (parentScreen?: string) =>
  !parentScreen || parentScreen === BottomTapScreens.MY_LINES_NAVIGATOR
    ? BottomTapScreens.MY_NEW_LINES_NAVIGATOR
    : parentScreen;

export function EsimDownloadedSuccess() {
  const parentScreen = useRouteParams<'EsimInstallScreen'>()?.parentScreen;
  return (
    <Step
      page="Installation_esim"
      pageCategorie="Confirmation"
      title={text('success.title')}
      picture={<Icon name={IconName.CHECK_CIRCLE} color={IconColor.SUCCESS} size={IconSize.LARGE} />}
      description={text('success.description')}
      buttons={
        <Button variant="PRIMARY" onClick={() => navigateUnchecked(wayBack(parentScreen))}>
          {text('success.button')}
        </Button>
      }
    />
  );
}

/** Allows one more attempt. Whatever comes of it, the customer is left with the page that shows the QR code. */
export function EsimDownloadedError({ onChangeScreen }: StepProps) {
  const { goToEsimWebview, install, loading } = useInstallation();
  const tagClick = useClickTag();
  const [hasRestarted, setRestarted] = useState(false);

  function openPage(nomclic: string) {
    tagClick({ categorieclic: onThisPhone, nomclic });
    void goToEsimWebview();
  }

  function restart() {
    setRestarted(true);
    openPage('Recommencer_installation');
    void install((success) => {
      if (success) onChangeScreen(eSimScreen.ESIM_SUCCESS);
      void goToEsimWebview();
    });
  }

  return (
    <Step
      page="Erreur_installation_esim_ce_telephone"
      pageCategorie="Erreur"
      title={text('error.title')}
      picture={<Icon name={IconName.EXCLAMATION_CIRCLE} size={IconSize.LARGE} />}
      description={
        <>
          {text('error.first-description')}
          <Link inline level="ONE" onClick={() => openPage('Scanner_un_qr_code')}>
            {text('error.link')}
          </Link>
          {text('error.second-description')}
        </>
      }
      buttons={
        <>
          <Button variant="PRIMARY" loading={loading} disabled={hasRestarted} onClick={restart}>
            {text('error.button')}
          </Button>
          <Button variant="SECONDARY" onClick={() => navigate(BottomTapScreens.HOME_SCREEN)}>
            {text('error.goBack')}
          </Button>
        </>
      }
    />
  );
}

export function EsimQRCode({ onChangeScreen }: StepProps) {
  const { goToEsimWebview } = useEsim();
  const tagClick = useClickTag();

  function showCode() {
    tagClick({ categorieclic: onAnotherPhone, nomclic: 'Voir_le_qr_code' });
    void goToEsimWebview();
  }

  return (
    <Step
      page={onAnotherPhone}
      title={text('qr-code.title')}
      picture={<Icon name={IconName.QR_CODE} size={IconSize.HUGE} />}
      description={text('qr-code.description')}
      buttons={
        <>
          <Button variant="PRIMARY" onClick={showCode}>
            {text('qr-code.button')}
          </Button>
          <Button variant="SECONDARY" onClick={() => onChangeScreen(eSimScreen.ESIM_INSTALL_MODE)}>
            {text('qr-code.back-button')}
          </Button>
        </>
      }
    />
  );
}
