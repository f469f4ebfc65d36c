import { useEffect } from 'react';

import { secondsToTimer } from '@/core/utils/durations';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button } from '@/design/app';
import { useFollowed } from '@/design/helpers/useFollowed';

import { t } from './wording.fr';

interface TimerButtonProps {
  /** What the button says when there is nothing to wait for. */
  wording: string;
  disabled?: boolean;
  /** In seconds; 0 for no wait. */
  waitValue: number;
  buttonClicked: () => void;
  onEnd?: () => void;
  loading?: boolean;
}

/** Stays locked, and says for how long, until a wait is over. */
export function TimerButton({ wording, waitValue, buttonClicked, onEnd, ...props }: TimerButtonProps) {
  const { disabled = false, loading } = props;
  const [remaining, setRemaining] = useFollowed(waitValue);
  const isWaiting = remaining > 0;

  const tick = useEffectEvent(() => {
    setRemaining(remaining - 1);
    if (remaining === 1) onEnd?.();
  });

  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [isWaiting, remaining]);

  const timer = secondsToTimer(remaining);
  return (
    <Button disabled={disabled || isWaiting} loading={loading} onClick={() => buttonClicked()}>
      {isWaiting ? t('common.customButtonTryIn', { timer: timer ?? '' }) : wording}
    </Button>
  );
}
