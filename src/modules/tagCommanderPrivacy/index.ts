export { TagCoPrivacyModule } from './TagCoPrivacyModule';
