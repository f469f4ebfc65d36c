import { useState } from 'react';
import type { ComponentType } from 'react';

import { eSimScreen } from '../enums';
import { EsimInstallMode } from './EsimInstallMode';
import type { StepProps } from './Step';
import { EsimDownloadedError, EsimDownloadedSuccess, EsimDownloading, EsimQRCode } from './steps';

const steps: Record<eSimScreen, ComponentType<StepProps>> = {
  [eSimScreen.ESIM_INSTALL_MODE]: EsimInstallMode,
  [eSimScreen.ESIM_DOWNLOADING]: EsimDownloading,
  [eSimScreen.ESIM_SUCCESS]: EsimDownloadedSuccess,
  [eSimScreen.ESIM_ERROR]: EsimDownloadedError,
  [eSimScreen.ESIM_QRCODE]: EsimQRCode,
};

/** Installs the current line's eSIM, one step at a time. Each opening starts at the first. */
export function EsimInstallScreen() {
  const [step, setStep] = useState(eSimScreen.ESIM_INSTALL_MODE);
  const CurrentStep = steps[step];
  return <CurrentStep onChangeScreen={setStep} />;
}
