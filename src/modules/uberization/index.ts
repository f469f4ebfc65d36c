export { AppointmentState, AppointmentTypeEnum } from './types';
