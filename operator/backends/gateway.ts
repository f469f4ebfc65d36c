import { Hono } from 'hono';

/** The gateway answers operations by name; it knows none yet but the probe that asks whether it is up. */
export const gateway = () =>
  new Hono().post('/graphql', async (context) => {
    const { query } = await context.req.json<{ query?: string }>();
    if (query?.replace(/\s/g, '') === '{__typename}') return context.json({ data: { __typename: 'Query' } });
    return context.json({ errors: [{ message: 'Unknown operation' }] }, 400);
  });
