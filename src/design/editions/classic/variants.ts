/*
 * Names the three variants and their colours.
 */
import { members } from '../../members';

export const VariantState = members('PRIMARY', 'SECONDARY', 'TERTIARY');
export type VariantState = keyof typeof VariantState;

/**
 * TERTIARY is white here, while a sticker of that variant is dark.
 */
const colors = new Map([
  ['PRIMARY', '#CC4E0A'],
  ['SECONDARY', '#0C7B91'],
  ['TERTIARY', '#FFFFFF'],
]);

export const getVariantStyle = (variant?: string) => colors.get(variant ?? '') ?? '';
