/** For the chat. */
export * from './classic';
export { FlushAccordionItem as AccordionItem } from './classic/FlushAccordionItem';
