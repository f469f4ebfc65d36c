import { use, useState } from 'react';

import { useStores } from '@/core/stores';
import { secondsToTimer } from '@/core/utils/durations';
import { Button, IconName, ToasterContext } from '@/design/app';
import { genericError, Warning } from '@/modules/uniqueID';

import type { useTimer } from '../hooks';
import { OTPRadioEnum, resendOtp } from '../requests';
import type { Delivery } from '../routes';
import { t } from '../wording.fr';

export interface ResendProps extends Delivery {
  wait: ReturnType<typeof useTimer>;
}

interface WaitingButtonProps extends ResendProps {
  /** What it says when the wait is over. */
  validationWording: string;
  radio: OTPRadioEnum;
  /** Another code is on its way. */
  onClosed?: () => void;
}

function useOtpToaster() {
  const { show } = use(ToasterContext);
  return (moyen = '') =>
    show({
      title: t('modules.accountForm.OTP.notifMessage', { moyen }),
      alert: 'SUCCESS',
      iconName: IconName.CHECK_CIRCLE,
      duration: 2000,
    });
}

/** Asks for another code, once the wait is over. */
export function WaitingButton({ validationWording, radio, wait, onClosed, ...delivery }: WaitingButtonProps) {
  const { httpClient, kaleon } = useStores();
  const handleShowToaster = useOtpToaster();
  const [status, setStatus] = useState<'idle' | 'sending' | 'failed'>('idle');
  const isWaiting = wait.timer > 0;

  async function resend() {
    setStatus('sending');
    try {
      await resendOtp(httpClient, delivery.regenererOtpAction, radio);
    } catch (error) {
      kaleon.traceError(error, 'WaitingButton');
      return setStatus('failed');
    }
    setStatus('idle');
    onClosed?.();
    wait.restart();
    handleShowToaster(radio === OTPRadioEnum.EMAIL ? delivery.email : delivery.noTel);
  }

  return (
    <>
      {status === 'failed' && <Warning title={genericError()} />}
      <Button
        variant="PRIMARY"
        testId="btnRegenererOTP"
        disabled={isWaiting}
        loading={status === 'sending'}
        onClick={() => void resend()}
      >
        {isWaiting
          ? t('modules.accountForm.OTP.modal.newTryIn', { timer: secondsToTimer(wait.timer) ?? '0' })
          : validationWording}
      </Button>
    </>
  );
}
