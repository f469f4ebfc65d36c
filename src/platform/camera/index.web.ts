export { TypedScanner as BarcodeScanner } from './TypedScanner';
