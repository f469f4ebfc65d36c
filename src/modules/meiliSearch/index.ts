export { MeiliSearchForm } from './components/MeiliSearchForm';
