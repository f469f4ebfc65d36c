/** For the chat. */
export * from './classic';
export { OptionsItem } from '../components/Options';
export { FlushAccordionItem as AccordionItem } from './classic/FlushAccordionItem';
