/*
 * Answers the blockedCalls field with the calls blocked on one of the customer's lines. The
 * resolver turns the number argument into a contract, may fail once for that contract, then
 * filters its calls by age and shapes them for the response. The calls are dated relative to the
 * current day, so the same ones stay recent however long the program runs.
 */
import { TZDate } from '@date-fns/tz';
import { set } from 'date-fns/set';
import { subDays } from 'date-fns/subDays';

import { nationalize } from '@/core/utils/phoneNumbers';

import { GatewayError } from '../../gateway/GatewayError';
import { contractsOf } from '../../gateway/RootField';
import type { RootField } from '../../gateway/RootField';
import { perCustomer } from '../Feature';
import type { Feature } from '../Feature';

const daysKept = 14;

function blockedAt(daysAgo: number, hours: number, minutes: number): Date {
  // The hours are set on a Paris clock, then turned into a plain Date, so toISOString gives UTC:
  // 20:07 in Paris in summer becomes 18:07Z.
  const day = subDays(TZDate.tz('Europe/Paris'), daysAgo);
  return new Date(set(day, { hours, minutes, seconds: 0, milliseconds: 0 }));
}

/** By contract, the newest first. The network did not date every call. */
const callsByContract = (): Record<string, { calledNumber: string; date: Date | null }[]> => ({
  81001001: [
    { calledNumber: '+33899001234', date: blockedAt(1, 20, 7) },
    { calledNumber: '+33892704518', date: blockedAt(5, 9, 42) },
    { calledNumber: '+33897650321', date: null },
    { calledNumber: '+33891230077', date: blockedAt(20, 11, 15) },
  ],
  81001003: [{ calledNumber: '+33899417760', date: blockedAt(3, 16, 30) }],
});

/** The contracts whose next request fails. */
const failingOnce = perCustomer(() => new Set(['81001003']));

const listBlockedCalls: RootField = ({ customer, args }) => {
  const number = nationalize(String(args.number));
  // Both sides go through nationalize, so that the two numbers are compared in one form. The
  // search covers the customer's own contracts, so another customer's number is unknown here.
  const id = contractsOf(customer).find(({ numeroTel }) => nationalize(numeroTel) === number)?.id;
  if (!id) throw new GatewayError('Ligne inconnue');
  // Set.delete returns true only if the id was still there, so the check itself uses up the
  // failure.
  if (failingOnce(customer).delete(id)) throw new GatewayError('Service indisponible');

  const oldest = subDays(new Date(), daysKept);
  // Calls without a date stay in, as their age can't be judged. For 81001001, three of four
  // remain: the one from 20 days ago is dropped.
  const recent = (callsByContract()[id] ?? []).filter(({ date }) => !date || date >= oldest);
  // The truncated number loses its last four digits: +33899001234 becomes +3389900XXXX.
  return {
    items: recent.map(({ calledNumber, date }) => ({
      calledNumber,
      calledNumberTruncated: `${calledNumber.slice(0, -4)}XXXX`,
      date: date?.toISOString() ?? null,
    })),
  };
};

export const blockedCalls: Feature = { fields: { blockedCalls: listBlockedCalls } };
