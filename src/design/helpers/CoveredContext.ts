import { createContext } from 'react';

/**
 * Whether something lies over the screen around a component. Dialogs are windows of their own, above every screen:
 * one whose screen is covered leaves with it, and comes back with it.
 */
export const CoveredContext = createContext(false);
