import { addDays } from 'date-fns/addDays';

import { addEuros } from '@/core/utils/money';

import { GatewayError } from '../../gateway/GatewayError';
import type { Customer } from '../../people/Customer';
import { ordersOf } from './cases';
import type { Order, Path, Status, Step } from './records';

export const now = (): string => new Date().toISOString();

export const daysAfter = (date: string, days: number): string => addDays(date, days).toISOString();

export const rels = (allowed: Record<string, unknown>) =>
  Object.keys(allowed)
    .filter((rel) => allowed[rel])
    .map((rel) => ({ rel }));

export const statusOf = ({ steps }: { steps: Step[] }, name: string) =>
  steps.find(({ etape }) => etape === name)?.statut;

export function setStatus({ steps }: { steps: Step[] }, name: string, statut: Status): void {
  Object.assign(steps.find(({ etape }) => etape === name) ?? {}, { statut, dateChangementEtape: now() });
}

export const isCancelled = (order: Order): boolean => order.steps.some(({ statut }) => statut === 'ANNULE');
export const isDue = (order: Order): boolean => statusOf(order, 'PAIEMENT') === 'COURANT';
export const isFinished = (order: Order): boolean => statusOf(order, 'FINALISATION') === 'TERMINE';
export const isShipped = (path: Path): boolean =>
  ['COURANT', 'TERMINE'].includes(statusOf(path, 'EXPEDITION') ?? '');
export const isCancellable = (order: Order): boolean =>
  !isCancelled(order) && !isFinished(order) && !order.paths.some(isShipped);

export const simOf = (path: Path) =>
  path.products.find(({ typeEquipement }) => typeEquipement === 'CARTE_SIM');
export const hasLineToActivate = (path: Path): boolean =>
  !!simOf(path) && isShipped(path) && statusOf(path, 'ACTIVATION') === 'A_VENIR';
export const canOrderSim = (path: Path): boolean =>
  !!simOf(path) && isShipped(path) && !path.notes.some(({ reason }) => reason === 'REEXPEDITION');

/** What has left the warehouse may be sent back within two weeks, once. */
export const returnableOf = (order: Order, path: Path) =>
  isShipped(path) && daysAfter(order.date, 14) > now()
    ? path.products.filter(
        ({ id, typeEquipement }) =>
          ['TERMINAL', 'ACCESSOIRE', 'BOX'].includes(typeEquipement ?? '') &&
          !path.notes.some(({ elements }) => elements.some((element) => element.id === id)),
      )
    : [];

/** What an order costs at once, each month, or with the first invoice. */
export const amountOf = ({ paths }: Order, due = 'AUJOURDHUI'): number =>
  addEuros(
    paths
      .flatMap(({ products }) => products)
      .flatMap(({ prix }) => prix)
      .filter(({ type }) => type === due)
      .map(({ prixFinal }) => prixFinal),
  );

/** The appointment service numbers orders in its own way. */
export const visitOrderId = ({ id }: Order): string => `9${id}`;

export const findOrder = (customer: Customer, id: unknown): Order | undefined =>
  ordersOf(customer).find((order) => order.id === id);

export function orderOf(customer: Customer, id: unknown): Order {
  const order = findOrder(customer, id);
  if (!order) throw new GatewayError('Commande inconnue');
  return order;
}

export function demand(condition: unknown, refusal: string): asserts condition {
  if (!condition) throw new GatewayError(refusal);
}

export const withoutPayment = (): GatewayError =>
  new GatewayError('Not Found', {
    raw_body: { error: 'NOTFOUND', error_description: 'Commande sans paiement' },
  });
