export { UpdateNotification } from './components/UpdateNotification';
