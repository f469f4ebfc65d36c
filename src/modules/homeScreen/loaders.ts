export { getPersonData } from './getPersonData';
