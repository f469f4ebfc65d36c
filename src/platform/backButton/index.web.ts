import { note, offer } from '../standIn/outsideWorld';
import { isSystemInFront } from '../standIn/systemDialog';
import type { BackButton } from './types';

const listeners: (() => boolean)[] = [];

function press() {
  const isHandled = [...listeners].reverse().some((listener) => listener());
  note('backButton', 'press', { isHandled });
}

export const backButton: BackButton = {
  onPress(listener) {
    listeners.push(listener);
    return () => {
      const place = listeners.lastIndexOf(listener);
      if (place >= 0) listeners.splice(place, 1);
    };
  },
};

globalThis.document?.addEventListener('keydown', ({ key }) => {
  // A dialog of the system closes by itself.
  if (key === 'Escape' && !isSystemInFront()) press();
});

offer('pressBack', press);
