/*
 * Adds two names to the shared colours, for values and types alike.
 */
import { members } from '../../members';
import { TesseraColor as Shared } from '../../theme';

export const TesseraColor = { ...Shared, ...members('STROKE', 'FONT_PLACEHOLDER') } as const;
export type TesseraColor = keyof typeof TesseraColor;
