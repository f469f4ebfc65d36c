export { CameraScanner as BarcodeScanner } from './CameraScanner';
