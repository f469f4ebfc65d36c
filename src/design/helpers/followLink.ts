import type { GestureResponderEvent } from 'react-native';

import { links } from '@/platform/links';

type Press = (event: GestureResponderEvent) => void;

/** The press of something that leads to an address: opens it, then tells the screen. */
export function followLink(to: string | undefined, onClick?: Press): Press | undefined {
  if (!to) return onClick;
  return (event) => {
    // An address that nothing on the phone can open leaves the person where they are.
    links.open(to).catch(() => undefined);
    onClick?.(event);
  };
}
