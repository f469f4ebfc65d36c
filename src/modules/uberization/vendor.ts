import { buildSettings } from '@/core/config/buildSettings';

/** The two environments of the vendor who runs the visits. */
export const UBERIZATION_CONFIG = {
  DEV: { URI: buildSettings.VISITS_DEV_URL, SECRET: buildSettings.VISITS_DEV_SECRET },
  PROD: { URI: buildSettings.VISITS_URL, SECRET: buildSettings.VISITS_SECRET },
};

export function apiConfigOf(environment: string) {
  const { URI, SECRET } = UBERIZATION_CONFIG[environment === 'DEV' ? 'DEV' : 'PROD'];
  return { uri: URI, secret: SECRET };
}

export enum ApiEndpoints {
  TOKEN = 'auth/get_token',
  APPOINTMENT_INFO = 'assistances/ordered',
  APPOINTMENT_TECHNICIAN_POSITION = 'assistances/assistantsInWay',
  TECHNICIAN_PHONE_NUMBER = 'contact/checkNumber/',
  KEEP_APPOINTMENT = 'assistances/updateMeeting',
  REPORT_APPOINTMENT = 'assistances/cancelMeeting',
  REVIEW_QUESTIONS = 'reviews/questions/',
  REVIEW_ANSWERS = 'reviews/answers/',
}

/** The vendor responds with lists, in which the highest id is the current record. */
export const latestOf = <Item extends { id: number }>(items: Item[]): Item | undefined =>
  [...items].sort((a, b) => b.id - a.id)[0];
