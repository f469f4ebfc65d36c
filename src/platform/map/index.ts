export { NativeMap as MapView } from './NativeMap';
