export { AppointmentState, AppointmentTypeEnum } from './types';
export type { VisitParams } from './types';
