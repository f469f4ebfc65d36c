/*
 * Merges the histories of an order, of one of its paths and of that path's returns into a single
 * dated list. Events of the order and the path get their step from the dates of the order's steps
 * through getEventStep, while those of returns carry the return reason as step and the creator's
 * login as action.
 */
import type { Maybe } from '@/core/types/Answered';

import { compareDate } from '../formats';
import type { HistoryEvent, OrderRecord, Step } from '../types';

type OfferEvent = HistoryEvent & { step: string; action?: string };

/** The latest step that had begun at a date, or else the oldest. */
export function getEventStep(date: Maybe<string>, steps: Maybe<Step[]>): string | null {
  // Copied first, because sort would reorder the caller's record. With steps begun on 1, 5 and 10
  // May, an event of 7 May falls in the step of 5 May, and one of 30 April in that of 1 May.
  const sorted = [...(steps ?? [])].sort((a, b) => compareDate(a.dateChangementEtape, b.dateChangementEtape));
  const begun = sorted.filter(({ dateChangementEtape: change }) => change && compareDate(change, date) <= 0);
  return (begun.at(-1) ?? sorted[0])?.etape ?? null;
}

const labelled = (events: Maybe<HistoryEvent[]>, step: Maybe<string>, author: Maybe<string>): OfferEvent[] =>
  events?.map((event) => ({ ...event, step: step ?? '', action: author ?? '' })) ?? [];

/** What happened to the order, to one of its paths, and to that one's returns; the oldest first. */
export function getOfferEvents(order: OrderRecord, pathId: string): OfferEvent[] {
  // An unknown path id leaves only the order's own events.
  const path = order.parcours?.find(({ idParcoursVente }) => idParcoursVente === pathId);
  const { paniersRetours: baskets, fichesApresVente: notes } = path?.apresVente ?? {};
  const ownEvents = [...(order.historiqueEvenements ?? []), ...(path?.historiqueEvenements ?? [])];
  return [
    ...ownEvents.map((event) => ({ ...event, step: getEventStep(event.date, order.etapesCommande) ?? '' })),
    ...(baskets ?? []).flatMap((basket) =>
      labelled(basket.historiqueEvenements, basket.motifCreation, basket.acteurCreateur?.login),
    ),
    ...(notes ?? []).flatMap((note) =>
      labelled(
        note.historiqueEvenements,
        note.motif,
        note.consulterFicheApresVenteCdc?.acteurCreateur?.login,
      ),
    ),
  ].sort((a, b) => compareDate(a.date, b.date));
}
