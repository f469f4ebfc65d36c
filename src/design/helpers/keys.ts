import type { GestureResponderEvent } from 'react-native';

interface KeyPress {
  key: string;
  preventDefault(): void;
}

/**
 * In a browser, Enter and Space press a button; other roles get the focus, but not these presses. The phone
 * has its own way and never calls this.
 */
export const pressByKeys = (
  press: ((event: GestureResponderEvent) => void) | null | undefined,
  keys = ['Enter', ' '],
): object => ({
  onKeyDown(event: KeyPress) {
    if (!press || !keys.includes(event.key)) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  },
});
