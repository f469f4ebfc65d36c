import type { Coordinates } from '@/platform/position/types';

/** The vendor's states of a visit, as its records and the notices write them. */
export const AppointmentState = {
  SCHEDULED: 'Scheduled',
  ASSISTANT_NOTIFIED: 'AssistantNotified',
  ASSISTANT_NOT_RESPONDING: 'AssistantNotResponding',
  NOTIFY_CC: 'NotifyCC',
  ASSISTANT_ON_THEWAY: 'AssistantOnTheWay',
  ASSISTANT_ON_THE_WAY_WITH_ACCEPTABLE_DELAYED: 'AssistantOnTheWayWithAcceptableDelayed',
  DELAYED: 'Delayed',
  CANCELED: 'Canceled',
  COMPLETED: 'Completed',
  ON_HOLD: 'OnHold',
  IS_STARTED: 'IsStarted',
} as const;
export type AppointmentState = (typeof AppointmentState)[keyof typeof AppointmentState];

/** The connection of a new line, or a repair. */
export const AppointmentTypeEnum = { CONNECTION: 'Raccordement', SAV: 'SAV' } as const;
export type AppointmentTypeEnum = (typeof AppointmentTypeEnum)[keyof typeof AppointmentTypeEnum];

/** What the customer decided about a late visit. */
export enum LateRdvStatus {
  NONE,
  LOADING,
  KEPT,
  REPORTED,
}

/** The visit as the route and the notice describe it. A notice brings texts only. */
export interface VisitParams {
  id?: string;
  idRdv?: string;
  idExterne?: string;
  contractId?: string;
  lineNumber?: string;
  libelleOffre?: string;
  /** An `AppointmentState`, or one that the application does not know. */
  statut?: string;
  type?: string;
  eligibiliteModificationRdv?: boolean | string;
  reviewable?: boolean | string;
  dateRdv?: string;
  dateFinRdv?: string;
  number?: string;
  street?: string;
  zipCode?: string;
  city?: string;
  country?: string;
}

export interface VisitContract {
  id: string;
  idPfs?: string | null;
}

export interface PositionRecord {
  assistant: Coordinates;
  /** In seconds. */
  assistantTravelTime: number | null;
  isStarted: boolean;
}

/** The visit as the vendor describes it. */
export interface AppointmentRecord extends PositionRecord {
  id: number;
  activityCode: number;
  state: string;
  starts: string;
  ends: string;
  isReviewed: boolean;
  addresses: Record<'number' | 'street' | 'postCode' | 'city' | 'department', string>;
  /** Both are 0 until the address is geocoded. */
  addressLatitude: number;
  addressLongitude: number;
  assistant: Coordinates & { name: string; photo: string; rate?: number | null; phone: string | null };
  pc30InterventionId: string;
}

export interface Question {
  id: number;
  text: string;
  /** The number of stars with which it is offered. */
  rateRelated: number;
  imageUrl: string;
  selectedImageUrl: string;
}

export interface Review {
  answers: { answer: boolean; id: number }[];
  comment: string;
  rate: number;
}
