export { BioFirstLoginModal } from './components/BioFirstLoginModal';
