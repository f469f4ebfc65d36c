export { getPersonData } from './getPersonData';
export { HomeStore } from './HomeStore';
