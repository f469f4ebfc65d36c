import { Hono } from 'hono';
import type { Context, Next } from 'hono';

import { backends } from './backends';
import { configurationControl } from './backends/configuration';
import { bookLate } from './book';
import type { JournalEntry } from './journal';
import type { Operator } from './operator';
import { sharedHost } from './pages/sharedHost';
import type { Switch } from './switches';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

function operationName(body: string): string | undefined {
  if (!body.startsWith('{')) return undefined;
  try {
    return (JSON.parse(body) as { operationName?: string }).operationName;
  } catch {
    return undefined;
  }
}

/** Writes a request of a back end into the journal and does what its switch says. */
const attend = (operator: Operator, host: string) => async (context: Context, next: Next) => {
  const { req } = context;
  const path = req.path.replace(`/@${host}`, '');
  // The journal would keep megabytes of each network test.
  const isBinary = req.header('Content-Type') === 'application/octet-stream';
  const body = isBinary ? '' : await req.raw.clone().text();
  const entry: JournalEntry = {
    host,
    method: req.method,
    path,
    query: req.query(),
    headers: req.header(),
    body,
  };
  const operation = operationName(body);
  if (operation) entry.operation = operation;
  operator.journal.push(entry);

  const set = operator.switches.for(entry);
  context.set('behaviour', set?.do === 'normal' ? undefined : set?.do);
  if (set?.do === 'silent') await new Promise(() => {});
  if (set?.do === 'slow') await wait(set.milliseconds ?? 3000);
  if (set?.do === 'failing') context.res = context.json({ message: 'Erreur interne' }, 500);
  else if (set?.do === 'captive') context.res = context.html('<!doctype html><title>Hôtel Bellevue</title>');
  else if (set?.do === 'late') await bookLate(set.milliseconds ?? 3000, next);
  else await next();
  if (set?.do === 'losing') context.res = context.json({ message: 'Délai dépassé' }, 504);
  entry.status = context.res.status;
};

/** What tests and people tell the operator, and what they ask it. */
const control = (operator: Operator) =>
  new Hono()
    .route('/configuration', configurationControl(operator))
    .get('/', (context) => context.json(operator.journal))
    .post('/', async (context) => {
      operator.switches.turn(await context.req.json<Switch>());
      return context.body(null, 204);
    })
    .delete('/', (context) => {
      operator.reset();
      return context.body(null, 204);
    });

/** Every back end under `/@<its host>`, and the operator's own controls under `/_operator`. */
export function createApp(operator: Operator): Hono {
  const app = new Hono().route('/_operator', control(operator));
  for (const [host, parts] of Object.entries(backends)) {
    app.use(`/@${host}/*`, sharedHost(host), attend(operator, host));
    for (const part of parts) app.route(`/@${host}`, part(operator, host));
  }
  return app.all('/@*', (context) => context.json({ message: 'Adresse inconnue' }, 404));
}
