import { useReducer } from 'react';

/** Draws the calling component again, for what neither React nor a store follows. */
export const useRedraw = (): (() => void) => useReducer((count: number) => count + 1, 0)[1];
