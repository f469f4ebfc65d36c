import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * React's hook of this name, which also works in components that `observer` or `memo` wrap: there, React 19.2
 * itself keeps calling the first render's function.
 */
export function useEffectEvent<Given extends unknown[], Answer>(callback: (...given: Given) => Answer) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...given: Given): Answer => latest.current(...given), []);
}
