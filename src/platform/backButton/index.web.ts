/*
 * Plays Android's back button in a browser. Escape, the browser's own back and the offered
 * pressBack all run press, whose answer tells onBrowserBack whether to stay on the page or leave
 * it.
 */
import { note, offer } from '../standIn/outsideWorld';
import { closeDialog, onBrowserBack, onEscape } from './browserKeys.web';
import type { BackButton } from './types';

const listeners: (() => boolean)[] = [];

/** As on Android, no listener hears a press while a dialog is open. */
function press(): boolean {
  // reverse works in place, hence the copy, which also keeps the round steady when a listener ends
  // itself. some stops at the first that answers true.
  const isHandled = closeDialog() || [...listeners].reverse().some((listener) => listener());
  note('backButton', 'press', { isHandled });
  return isHandled;
}

export const backButton: BackButton = {
  onPress(listener) {
    listeners.push(listener);
    return () => {
      const place = listeners.lastIndexOf(listener);
      // A listener already gone gives -1, and splice(-1, 1) would remove the newest one instead.
      if (place >= 0) listeners.splice(place, 1);
    };
  },
};

if (globalThis.document) {
  onEscape(press);
  onBrowserBack(press);
}

offer('pressBack', press);
