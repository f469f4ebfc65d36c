/*
 * Passes `variant` to the shared hero as its background colour, with TERTIARY turned into WHITE
 * and the others unchanged.
 */
import { Hero as Shared, type HeroProps as SharedProps } from '../../components/Hero';
import type { VariantState } from './variants';

interface HeroProps extends Omit<SharedProps, 'variant' | 'backgroundColor'> {
  variant?: VariantState;
}

export function Hero({ variant, ...rest }: HeroProps) {
  return <Shared backgroundColor={variant === 'TERTIARY' ? 'WHITE' : variant} {...rest} />;
}

Hero.displayName = 'Hero';
