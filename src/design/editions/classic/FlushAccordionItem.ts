import { preset } from '../../preset';
import { AccordionItem } from './Accordion';

/** Without a margin between the frame and what it holds. */
export const FlushAccordionItem = preset(AccordionItem, { inset: 0 });
