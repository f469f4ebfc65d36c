export { forgetChat } from './storage';
