import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';

/** Mounts its children once the screen's first frame is drawn, so that the first cards don't wait for them. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // The frame's callback runs before the frame is drawn; the timer, after it.
    const frame = requestAnimationFrame(() => (timer = setTimeout(() => setDrawn(true))));
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return isDrawn ? children : null;
}
