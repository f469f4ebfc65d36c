import { useEffect } from 'react';
import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps a browser's focus in the window while that is open, and gives it back then to what had it. */
export function useOwnFocus(window: RefObject<View | null>, isOpen: boolean): void {
  useEffect(() => {
    const element = window.current as unknown as HTMLElement | null;
    if (!isOpen || !element?.parentElement) return undefined;
    const before = document.activeElement;
    const covered = ([...element.parentElement.children] as HTMLElement[]).filter(
      (other) => other !== element,
    );
    for (const other of covered) other.inert = true;
    element.tabIndex = -1;
    element.focus({ preventScroll: true });
    return () => {
      for (const other of covered) other.inert = false;
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isOpen, window]);
}
