/*
 * Draws the shared accordion with the frame, spacing and background of this line. The accordion
 * puts its inverted flag into a context, where its items read it to choose between white and grey.
 * An item takes its header and body either as children or as two props, which it then wraps in the
 * shared parts itself.
 */
import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  AccordionBody,
  AccordionHeader,
  Accordion as SharedAccordion,
  AccordionItem as SharedItem,
  type AccordionProps as SharedAccordionProps,
  type AccordionItemProps as SharedItemProps,
} from '../../components/Accordion';
import { fill } from '../../helpers/fill';
import { getColorStyle } from '../../theme';

/**
 * An item outside an accordion reads this default, and is grey unless its own flag says otherwise.
 */
export const AccordionContext = createContext({ inverted: false });

export interface AccordionProps extends SharedAccordionProps {
  /** Draws one frame around all items. */
  boxed?: boolean;
  /**
   * It has an effect only together with boxed, whose side padding it removes.
   */
  paddingless?: boolean;
  /** Its items are white. */
  inverted?: boolean;
}

export function Accordion({ boxed, paddingless, inverted = false, style, ...rest }: AccordionProps) {
  return (
    <AccordionContext value={{ inverted }}>
      <SharedAccordion
        style={[styles.accordion, boxed && [styles.boxed, paddingless && styles.paddingless], style]}
        {...rest}
      />
    </AccordionContext>
  );
}

Accordion.displayName = 'Accordion';

interface AccordionItemProps extends SharedItemProps {
  /** What header and body hold, when they are not among the children. */
  headerItems?: ReactNode;
  bodyItems?: ReactNode;
  /** It stands in a frame already: no border, and no room after it. */
  boxed?: boolean;
  inverted?: boolean;
}

/**
 * The accordion's boxed does not reach its items, since the context carries inverted alone; an
 * item has to be given its own.
 */
export function AccordionItem({ headerItems, bodyItems, boxed, inverted, ...props }: AccordionItemProps) {
  // Either flag is enough, so an item cannot opt out of an inverted accordion.
  const white = useContext(AccordionContext).inverted || inverted;
  // Children that are given win over headerItems and bodyItems, which are used only when children
  // is null or undefined.
  const { children, style, ...rest } = props;
  return (
    <SharedItem
      style={[fill(white ? 'WHITE' : 'GREY10'), boxed ? styles.frameless : styles.spaced, style]}
      {...rest}
    >
      {children ?? (
        <>
          <AccordionHeader>{headerItems}</AccordionHeader>
          <AccordionBody>{bodyItems}</AccordionBody>
        </>
      )}
    </SharedItem>
  );
}

AccordionItem.displayName = 'AccordionItem';

const styles = StyleSheet.create({
  accordion: { gap: 0, minHeight: 10, borderRadius: 6 },
  boxed: {
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: getColorStyle('GREY30'),
    backgroundColor: getColorStyle('GREY10'),
  },
  paddingless: { paddingHorizontal: 0 },
  frameless: { borderWidth: 0 },
  spaced: { marginBottom: 8 },
});
