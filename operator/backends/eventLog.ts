import { Hono } from 'hono';
import { z } from 'zod';

import type { Operator } from '../operator';

const eventRecord = z.looseObject({
  id: z.string().min(1),
  date: z.iso.datetime(),
  st: z.string(),
  environnement: z.string(),
  message: z.unknown().optional(),
  details: z.record(z.string(), z.unknown()),
});
const batch = z.object({ records: z.array(eventRecord).min(1).max(15) });

export type EventRecord = z.infer<typeof eventRecord>;

/** The records taken so far, by id: one that is sent again counts once. */
export const takenRecords = () => new Map<string, EventRecord>();

/** The event log takes the application's traces, and shows them to whoever asks. */
export const eventLog = (operator: Operator) =>
  new Hono()
    .get('/events', (context) => context.json([...operator.remember(takenRecords).values()]))
    .post('/events', async (context) => {
      const { data, error } = batch.safeParse(await context.req.json().catch(() => null));
      if (error) return context.json({ message: z.prettifyError(error) }, 400);
      const taken = operator.remember(takenRecords);
      for (const record of data.records) taken.set(record.id, record);
      return context.body(null, 204);
    });
