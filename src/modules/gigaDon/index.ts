export { GigaDonWidget } from './components/GigaDonWidget';
export { useInitGigaDon } from './useInitGigaDon';
