import type { Maybe } from '@/core/types/Answered';
import type { NotificationItem } from '@/core/types/notification';
import { formatDayAndMonth, formatTime, formatTimeOfDay } from '@/core/utils/dates';
import { transformMetaInfos } from '@/core/utils/metaInfos';
import type { Coordinates } from '@/platform/position/types';

import { AppointmentState, AppointmentTypeEnum } from './types';
import { t } from './timeSlot.fr';
import type { VisitParams } from './types';

/** The places that are known: a coordinate of 0 stands for "not found". */
export const filterLocations = (locations: Maybe<Partial<Coordinates>>[]): Coordinates[] =>
  locations.filter((location): location is Coordinates => !!location?.latitude && !!location.longitude);

/** The technician comes at an hour in France, wherever the phone is. */
export const hourOf = (date: Maybe<string>) => formatTimeOfDay(formatTime(date));

export function dayOf(date: Maybe<string>): string {
  const day = formatDayAndMonth(date);
  return day && `le ${day}`;
}

export const timeSlotOf = (start: Maybe<string>, end: Maybe<string>) =>
  t('modules.uberization.timeSlot', { startHour: hourOf(start), endHour: hourOf(end) });

export const paramsOfNotice = (notice: NotificationItem | undefined): VisitParams =>
  notice
    ? {
        id: notice.id,
        lineNumber: notice.lineNumber ?? undefined,
        ...(notice.contractId && { contractId: notice.contractId }),
        ...transformMetaInfos(notice.metaInfos),
      }
    : {};

export const isRepair = ({ type }: VisitParams) => type === AppointmentTypeEnum.SAV;

export const canBeChanged = (visit: VisitParams) =>
  !isRepair(visit) &&
  visit.statut === AppointmentState.SCHEDULED &&
  String(visit.eligibiliteModificationRdv) === 'true';

const trackedStates: string[] = [
  AppointmentState.ASSISTANT_ON_THEWAY,
  AppointmentState.ASSISTANT_ON_THE_WAY_WITH_ACCEPTABLE_DELAYED,
  AppointmentState.DELAYED,
  AppointmentState.IS_STARTED,
  AppointmentState.CANCELED,
];

export const isTracked = (statut: string) => trackedStates.includes(statut);
