import { createContext, type ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import type { MessageLook } from '../helpers/status';
import { members } from '../members';

export const ToasterAlertPosition = members('TOP', 'BOTTOM');
export type ToasterAlertPosition = keyof typeof ToasterAlertPosition;

export interface ToasterOptions {
  title?: ReactNode;
  description?: ReactNode;
  iconName?: string;
  /** A state that colours it; an unknown one counts as none. */
  alert?: string;
  /** How long it stays, in milliseconds. */
  duration?: number;
  /** At the top unless it says otherwise: at the bottom it covers the tabs. */
  position?: ToasterAlertPosition;
  /** How far from its edge it stands: 50 points at the top, 10 at the bottom. */
  offset?: number;
  onClick?: (event: GestureResponderEvent) => void;
  /** Gives it a cross, and hears of its press once the toast is hidden. */
  closable?: (event: GestureResponderEvent) => void;
  /** It has gone, in whichever way. */
  onHide?: () => void;
}

/** How an edition draws its toasts. */
export interface ToastLook {
  colorsOf: (alert?: string) => MessageLook;
  /** The title is a headline, above a smaller text. */
  headline?: boolean;
}

export interface Toaster {
  /** Shows a toast in the place of the one before. */
  show: (options: ToasterOptions) => void;
  hide: () => void;
}

/** Without a provider above, toasts go unseen. */
export const ToasterContext = createContext<Toaster>({ show: () => undefined, hide: () => undefined });
