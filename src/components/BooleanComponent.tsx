import type { ReactNode } from 'react';

export function BooleanComponent({ condition, children }: { condition: boolean; children: ReactNode }) {
  return condition ? children : null;
}
