import type { GestureResponderEvent } from 'react-native';

interface KeyPress {
  key: string;
  target: unknown;
  currentTarget: unknown;
  preventDefault(): void;
}

/**
 * In a browser, Enter and Space press a button; other roles get the focus, but not always these presses. The
 * phone has its own way and never calls this.
 */
export const pressByKeys = (
  press: ((event: GestureResponderEvent) => void) | null | undefined,
  keys: string[],
): object => ({
  onKeyDown(event: KeyPress) {
    // A key pressed in something inside belongs to that.
    if (!press || event.target !== event.currentTarget || !keys.includes(event.key)) return;
    event.preventDefault();
    press(event as unknown as GestureResponderEvent);
  },
});
