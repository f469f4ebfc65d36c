export { getPersonData } from './getPersonData';
export { HomeStore } from './HomeStore';
export { UpperIcon } from './components/UpperIcon';
