import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Countdown, CountdownFormat } from '@/design/app';

const pollPeriod = 5;
const lastSecond = 1;

/** Counts down the seconds that are left for pressing the box's button, and asks the box at every fifth. */
export function useButtonWait(firstCount: number, isPressed: boolean, poll: () => unknown) {
  const [remaining, setRemaining] = useState(firstCount);
  const isTicking = remaining > lastSecond && !isPressed;
  const ask = useEffectEvent(poll);

  useEffect(() => {
    if (!isTicking) return undefined;
    const ticker = setInterval(() => setRemaining((seconds) => Math.max(lastSecond, seconds - 1)), 1000);
    return () => clearInterval(ticker);
  }, [isTicking]);

  useEffect(() => {
    if (isTicking && remaining % pollPeriod === 0) ask();
  }, [isTicking, remaining]);

  return {
    remaining,
    hasRunOut: remaining === lastSecond,
    restart: setRemaining,
    /** The box's own count replaces ours, unless that has run out. */
    correct: (seconds: number) => setRemaining((before) => (before > lastSecond ? seconds : before)),
  };
}

export function TimeLeft({ seconds }: { seconds: number }) {
  return (
    <Countdown
      centered
      format={CountdownFormat.HOUR_MIN_SEC}
      deadline={new Date(Date.now() + seconds * 1000)}
    />
  );
}
