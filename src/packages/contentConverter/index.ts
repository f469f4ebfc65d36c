export {
  DefaultConverters,
  TransformRawTextToText,
  TransformTesseraComponents,
  WebNavigationForLinksAndButtons,
} from './converters';
export { toBase64, toHTML, toString, toView } from './formats';
export type { Converter } from './types';
