import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AccordionBody, AccordionHeader, AccordionItem } from '@/design/app';

import { PricedRow } from './PricedRow';
import type { PricedRowProps } from './PricedRow';

interface PricedFoldProps extends PricedRowProps {
  disabled?: boolean;
  /** Whether it is open at first. */
  open?: boolean;
  children: ReactNode;
}

/** A total in a card, which expands into what it is made of. */
export function PricedFold({ disabled, open, children, ...row }: PricedFoldProps) {
  return (
    <AccordionItem disabled={disabled} open={open} inset={0} paddingless style={styles.unframed}>
      <AccordionHeader>
        <PricedRow {...row} />
      </AccordionHeader>
      <AccordionBody>{children}</AccordionBody>
    </AccordionItem>
  );
}

// The header's own room is for fingers: to the eye it stands as close to its neighbours as any other row.
const styles = StyleSheet.create({ unframed: { borderWidth: 0, marginVertical: -10 } });
