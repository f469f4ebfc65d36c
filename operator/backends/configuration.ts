import { Hono } from 'hono';

/** Remote labels, settings, versions and switches. None are set, so the application's own ones hold. */
export const configuration = () => new Hono().get('*', (context) => context.json({}));
