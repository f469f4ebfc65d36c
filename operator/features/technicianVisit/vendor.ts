import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import type { Context } from 'hono';

import { mockNotations } from '@/modules/uberization/mocks';
import type { AppointmentRecord, Review } from '@/modules/uberization/types';
import { UBERIZATION_CONFIG } from '@/modules/uberization/vendor';

import { book } from '../../book';
import type { Operator } from '../../operator';
import type { Customer } from '../../people/Customer';
import { customersOf } from '../../people/customers';
import {
  changeVisit,
  drive,
  hasArrived,
  isOnTheWay,
  line,
  moveVisit,
  positionOf,
  slotOf,
  visitOf,
} from './visits';
import type { Visit } from './visits';

const noTokens = () => new Map<string, Customer>();

/** Four stars have more questions than the form shows. */
const questions = [
  ...mockNotations,
  ...['Technicien ponctuel', 'Chantier laissé propre'].map((text, index) => ({
    id: 31 + index,
    text,
    rateRelated: 4,
  })),
];

function recordOf(visit: Visit): AppointmentRecord {
  const { starts, ends } = slotOf(visit);
  return {
    id: visit.id,
    activityCode: visit.activityCode,
    state: visit.statut,
    starts,
    ends,
    isStarted: hasArrived(visit),
    isReviewed: !!visit.review,
    addresses: {
      number: line.numero ?? '',
      street: line.rue ?? '',
      postCode: '75011',
      city: 'PARIS',
      department: '75',
    },
    addressLatitude: 0,
    addressLongitude: 0,
    assistant: { name: 'KARIM', photo: '', rate: 4.8, phone: null, ...positionOf(visit) },
    assistantTravelTime: null,
    pc30InterventionId: `PC30-${visit.id}`,
  };
}

function isValid({ assistanceId, rate, answers }: Review & { assistanceId: number }, visit: Visit) {
  const asked = questions.filter(({ rateRelated }) => rateRelated === rate).map(({ id }) => id);
  const isOfVisit = visit.statut === 'Completed' && assistanceId === visit.id;
  return isOfVisit && asked.length > 0 && answers.every(({ id }) => asked.includes(id));
}

type Handler = (context: Context, visit: Visit, customer: Customer) => Response | Promise<Response>;

/** The vendor who runs the visits. Told to be "refusing", it takes a decision with 204 and changes nothing, and no rating. */
export function vendor(operator: Operator, host: string) {
  const tokens = () => operator.remember(noTokens);
  const expecting = () => customersOf(operator).find(visitOf);
  const secret = Object.values(UBERIZATION_CONFIG).find(({ URI }) => URI.endsWith(`//${host}`))?.SECRET;

  const withVisit = (handle: Handler) => (context: Context) => {
    const customer = tokens().get(/^Token (.+)$/.exec(context.req.header('Authorization') ?? '')?.[1] ?? '');
    const visit = customer && visitOf(customer);
    return visit ? handle(context, visit, customer) : context.json({ message: 'Jeton inconnu' }, 401);
  };

  const decide = (context: Context, customer: Customer, statut: string) => {
    if (context.get('behaviour') === 'refusing') return context.body(null, 204);
    if (visitOf(customer)?.statut !== 'Delayed') return context.json({ message: 'Rien à décider' }, 409);
    book(() => changeVisit(customer, { statut }));
    return context.json({});
  };

  const keep: Handler = async (context, visit, customer) => {
    const { assistanceState, smartFixRef } = await context.req.json<Partial<Record<string, string>>>();
    // The token says which visit is meant; the reference may be missing, but not another's.
    const isKnown = assistanceState && [undefined, recordOf(visit).pc30InterventionId].includes(smartFixRef);
    return isKnown
      ? decide(context, customer, assistanceState)
      : context.json({ message: 'Visite inconnue' }, 400);
  };

  const report: Handler = (context, visit) => {
    if (!isOnTheWay(visit)) return context.json([]);
    drive(visit);
    const { id, assistant, isStarted } = recordOf(visit);
    return context.json([{ id, assistant, isStarted, assistantTravelTime: isStarted ? 0 : 300 }]);
  };

  const rate: Handler = async (context, visit, customer) => {
    const review = await context.req.json<Review & { assistanceId: number }>();
    if (!isValid(review, visit) || context.get('behaviour') === 'refusing')
      return context.json({ message: 'Avis invalide' }, 400);
    changeVisit(customer, { review });
    return context.json({}, 201);
  };

  return new Hono()
    .post('/auth/get_token', async (context) => {
      const given = await context.req.json<Record<string, string>>();
      const customer = given.secret === secret && given.srvId === line.srvId && expecting();
      if (!customer) return context.json({ message: 'Accès refusé' }, 401);
      const token = randomUUID();
      tokens().set(token, customer);
      return context.json({ auth_token: token });
    })
    .get(
      '/assistances/ordered',
      withVisit((context, visit) => context.json([recordOf(visit)])),
    )
    .get('/assistances/assistantsInWay', withVisit(report))
    .get(
      '/contact/checkNumber/',
      withVisit((context) => context.json({ phone: '+33639980399' })),
    )
    .post('/assistances/updateMeeting', withVisit(keep))
    .post(
      '/assistances/cancelMeeting',
      withVisit((context, _, customer) => decide(context, customer, 'Canceled')),
    )
    .get(
      '/reviews/questions/',
      withVisit((context) => context.json(questions)),
    )
    .post('/reviews/answers/', withVisit(rate))
    .post('/_visit', async (context) => {
      const customer = expecting();
      if (customer) moveVisit(customer, await context.req.json<Partial<Visit>>());
      return context.body(null, 204);
    });
}
