/*
 * Wraps its children in the shared toast provider and hands it this edition's look, whose colours
 * come from the alert tables.
 */
import type { PropsWithChildren } from 'react';

import { ToasterAlertProvider } from '../../components/ToasterAlertProvider';
import type { ToastLook } from '../../components/ToasterContext';
import { asText } from '../../helpers/asText';
import { alertColors, getAlertStyle } from './alerts';

/**
 * Made once, outside the component, so that renders pass on the same object.
 */
const look: ToastLook = {
  headline: true,
  // An unknown state counts as none.
  colorsOf: (alert) => alertColors(getAlertStyle(alert) && alert),
};

export const ToasterProvider = ({ children }: PropsWithChildren) => (
  <ToasterAlertProvider look={look}>{asText(children)}</ToasterAlertProvider>
);

ToasterProvider.displayName = 'ToasterProvider';
