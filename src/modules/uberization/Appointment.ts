import { makeAutoObservable } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { formatTime } from '@/core/utils/dates';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import type { Coordinates } from '@/platform/position/types';

import { dayOf, filterLocations, hourOf, timeSlotOf } from './rules';
import { AppointmentTypeEnum } from './types';
import type { AppointmentRecord } from './types';

/** The vendor's record as screens read it, and what has been reported of the technician since it came. */
export class Appointment {
  technicianPhone: string | null = null;
  /** In seconds. */
  travelTime: number | null = null;
  technicianLatitude: number | null = null;
  technicianLongitude: number | null = null;

  constructor(private readonly record: AppointmentRecord) {
    makeAutoObservable<this, 'record'>(this, { record: false });
  }

  get id(): number {
    return this.record.id;
  }

  get type(): AppointmentTypeEnum {
    const connections = getConfigParameter('uberization_appointment_connection_ids') ?? [];
    const isConnection = connections.includes(this.record.activityCode);
    return isConnection ? AppointmentTypeEnum.CONNECTION : AppointmentTypeEnum.SAV;
  }

  get address(): string {
    const { number, street, postCode, city } = this.record.addresses;
    const start = `${number} ${street} ${postCode} `.toLowerCase().replace('  ', ' ');
    return start + capitalizeFirstLetterAndMinimize(city);
  }

  get allLocations(): Coordinates[] | null {
    return this.isStarted ? filterLocations([this.addressLocation, this.technicianGeoPosition]) : null;
  }

  get isSAV(): boolean {
    return this.type === AppointmentTypeEnum.SAV;
  }

  get isRACC(): boolean {
    return this.type === AppointmentTypeEnum.CONNECTION;
  }

  get isStarted(): boolean {
    return this.record.isStarted;
  }

  get startDateFormated(): string {
    return dayOf(this.startDate);
  }

  get startDate(): string {
    return this.record.starts;
  }

  get startHour(): string {
    return hourOf(this.startDate);
  }

  get endDateFormatted(): string {
    const day = dayOf(this.endDate);
    return day && `${day} à ${formatTime(this.endDate)}`;
  }

  get endDate(): string {
    return this.record.ends;
  }

  get endHour(): string {
    return hourOf(this.endDate);
  }

  get timeSlot(): string {
    return timeSlotOf(this.startDate, this.endDate);
  }

  get technicianGeoPosition(): Coordinates {
    return { latitude: this.technicianLatitude ?? 0, longitude: this.technicianLongitude ?? 0 };
  }

  set technicianGeoPosition({ latitude, longitude }: Coordinates) {
    this.technicianLatitude = latitude;
    this.technicianLongitude = longitude;
  }

  get addressLocation(): Coordinates {
    return { latitude: this.record.addressLatitude, longitude: this.record.addressLongitude };
  }

  /** Read in minutes, written in seconds. */
  get technicianTravelTime(): number | null {
    return this.travelTime === null ? null : Math.round(this.travelTime / 60);
  }

  set technicianTravelTime(seconds: number | null) {
    this.travelTime = seconds;
  }

  // A visit that nobody is assigned to yet may come without a technician.
  get technicianName(): string {
    return capitalizeFirstLetterAndMinimize(this.record.assistant?.name ?? '');
  }

  get technicianRate(): string | undefined {
    return this.record.assistant?.rate?.toFixed(1);
  }

  get technicianPhoto(): string | undefined {
    return this.record.assistant?.photo;
  }
}
