// The first screen loads this file: the consent service itself is loaded later.
export { RGPDModal } from './RGPDModal';
