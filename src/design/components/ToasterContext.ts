import { createContext } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { members } from '../members';

export const ToasterAlertPosition = members('TOP', 'BOTTOM');
export type ToasterAlertPosition = keyof typeof ToasterAlertPosition;

export interface ToasterOptions {
  title?: string;
  description?: string;
  iconName?: string;
  /** How long it stays, in milliseconds. */
  duration?: number;
  position?: ToasterAlertPosition;
  /** How far from the edge it stands. */
  offset?: number;
  onClick?: (event: GestureResponderEvent) => void;
  /** Gives it a cross, and hears of its press once the toast is hidden. */
  closable?: (event: GestureResponderEvent) => void;
  /** It has gone, in whichever way. */
  onHide?: () => void;
}

export interface Toaster {
  /** Shows a toast in the place of the one before. */
  show: (options: ToasterOptions) => void;
  hide: () => void;
}

/** Without a provider above, toasts go unseen. */
export const ToasterContext = createContext<Toaster>({ show: () => undefined, hide: () => undefined });
