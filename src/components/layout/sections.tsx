import { Fragment } from 'react';
import type { ReactNode } from 'react';

/** A block of a screen that several features fill: each adds its row where the block belongs. */
export interface SectionRow<Facts> {
  name: string;
  draw: (facts: Facts) => ReactNode;
  /** The block is there only while this holds. */
  when?: (facts: Facts) => boolean;
}

export const drawSections = <Facts,>(rows: readonly SectionRow<Facts>[], facts: Facts): ReactNode =>
  rows
    .filter(({ when }) => when?.(facts) ?? true)
    .map(({ name, draw }) => <Fragment key={name}>{draw(facts)}</Fragment>);
