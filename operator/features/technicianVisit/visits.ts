import { randomUUID } from 'node:crypto';

import { TZDate } from '@date-fns/tz';
import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { formatISO } from 'date-fns/formatISO';
import { setHours } from 'date-fns/setHours';
import { startOfDay } from 'date-fns/startOfDay';

import { formatDate } from '@/core/utils/dateTexts';
import { AppointmentTypeEnum } from '@/modules/uberization/types';

import { addresses } from '../../people/addresses';
import type { Customer } from '../../people/Customer';
import { plans } from '../../people/plans';
import { perCustomer } from '../Feature';
import { towns } from '../geocoder/towns';

/** Sofia's box, to which the technician comes. */
export const line = { contractId: '81003001', number: '+33199000301', srvId: '81003001', ...addresses.paris };

export interface Visit {
  id: number;
  statut: string;
  /** Today is 0. Every slot lasts two hours. */
  day: number;
  hour: number;
  /** 900 for a connection, 901 for a repair. */
  activityCode: number;
  canBeChanged: boolean;
  /** Whether the gateway knows where the technician is. */
  isLocated: boolean;
  /** The technician comes a step closer each time somebody looks. */
  step: number;
  review?: unknown;
}

const booked = (id: number): Visit => ({
  id,
  statut: 'Scheduled',
  day: 0,
  hour: 14,
  activityCode: 900,
  canBeChanged: true,
  isLocated: true,
  step: 0,
  review: undefined,
});

export const visitOf = perCustomer(({ scope }) => (scope === 'sofia' ? booked(9001) : undefined));

export function slotOf({ day, hour }: Pick<Visit, 'day' | 'hour'>) {
  const start = setHours(startOfDay(addDays(TZDate.tz('Europe/Paris'), day)), hour);
  const date = day ? `le ${formatDate(formatISO(start), { format: 'd MMMM' })}` : "aujourd'hui";
  const words = `${date} entre ${hour}h et ${hour + 2}h`;
  return { starts: formatISO(start), ends: formatISO(addHours(start, 2)), words };
}

const lastStep = 8;

export const isOnTheWay = ({ statut }: Visit) =>
  statut.startsWith('AssistantOnTheWay') || statut === 'Delayed';
export const hasArrived = (visit: Visit) => visit.step >= lastStep || visit.statut === 'IsStarted';

export function positionOf({ step }: Visit) {
  const share = 1 - Math.min(step, lastStep) / lastStep;
  return { latitude: towns.Paris.latitude + 0.012 * share, longitude: towns.Paris.longitude - 0.024 * share };
}

/** One who is late is held up until the customer has decided. */
export function drive(visit: Visit): void {
  if (visit.statut !== 'Delayed') visit.step += 1;
}

function wordingOf(visit: Visit): [key: string, text: string] {
  if (visit.statut === 'Completed')
    return ['notation', 'Donnez votre avis sur le passage de votre technicien.'];
  if (visit.statut === 'Delayed') return ['delayed', 'Votre technicien a du retard.'];
  if (visit.statut === 'Canceled') return ['default', 'Votre technicien ne passera pas comme prévu.'];
  if (visit.statut === 'IsStarted') return ['default', 'Votre technicien est arrivé.'];
  if (isOnTheWay(visit)) return ['default', 'Votre technicien est en route.'];
  if (visit.statut === 'OnHold') return ['default', 'Le passage de votre technicien est à confirmer.'];
  return ['default', `Votre technicien passe ${slotOf(visit).words}.`];
}

function noticeOf(visit: Visit): Customer['notices'][number] {
  const [key, shortLabel] = wordingOf(visit);
  const { starts, ends } = slotOf(visit);
  const keyWording = `alerte_uberisation_${key}`;
  const facts = {
    idRdv: visit.id,
    statut: visit.statut,
    type: visit.activityCode === 901 ? AppointmentTypeEnum.SAV : AppointmentTypeEnum.CONNECTION,
    idExterne: `FYT00000${visit.id}`,
    libelleOffre: plans.box5G.libelle,
    eligibiliteModificationRdv: visit.canBeChanged,
    reviewable: visit.statut === 'Completed',
    dateRdv: starts,
    dateFinRdv: ends,
    number: line.numero,
    street: line.rue,
    zipCode: line.codePostal,
    city: line.ville,
    country: 'France',
  };
  return {
    // Each change is news, also to somebody who has read the notice before it.
    id: randomUUID(),
    keyWording,
    contractId: line.contractId,
    lineNumber: line.number,
    lineType: 'Kubo',
    title: null,
    label: null,
    shortLabel,
    metaInfos: Object.entries(facts).map(([name, value]) => ({ key: name, value: String(value) })),
  };
}

/** Changes a customer's visit, and the notice with it. A visit that was rated has none. */
export function changeVisit(customer: Customer, change: Partial<Visit>): void {
  const visit = visitOf(customer);
  if (!visit) return;
  Object.assign(visit, change);
  const others = customer.notices.filter(({ keyWording }) => !keyWording.includes('uberisation'));
  customer.notices = visit.review ? others : [noticeOf(visit), ...others];
}

/** For whoever tries the application: the drive starts over, and a visit that has ended is followed by a new one. */
export function moveVisit(customer: Customer, change: Partial<Visit>): void {
  const visit = visitOf(customer);
  const hasEnded = visit && (visit.review || visit.statut === 'Canceled');
  changeVisit(customer, { ...(hasEnded ? booked(visit.id + 1) : {}), step: 0, ...change });
}
