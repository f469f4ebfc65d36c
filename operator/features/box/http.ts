import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { z } from 'zod';

import type { Box, Right } from './Box';

export function refuse(status: ContentfulStatusCode, reason: string): never {
  throw new HTTPException(status, { res: Response.json({ exception: { reason } }, { status }) });
}

/** A box that is out of reach doesn't refuse: it says nothing at all. */
export const silence = () => new Promise<never>(() => {});

export const bearerIn = ({ req }: Context) => /^Bearer (.+)$/.exec(req.header('Authorization') ?? '')?.[1];

function decodePair(pair: string): [string, string] {
  const [name = '', value, ...rest] = pair.split('=');
  if (value === undefined || rest.length > 0 || /[^\x21-\x7e]/.test(pair)) refuse(400, 'Malformed form');
  try {
    return [name, decodeURIComponent(value.replaceAll('+', ' '))];
  } catch {
    return refuse(400, 'Malformed form');
  }
}

/** Decodes a form without any leniency, and checks its fields. */
export async function readForm<Form>({ req }: Context, schema: z.ZodType<Form>): Promise<Form> {
  if (!req.header('Content-Type')?.startsWith('application/x-www-form-urlencoded')) refuse(415, 'Not a form');
  const text = await req.text();
  const form = schema.safeParse(Object.fromEntries(text ? text.split('&').map(decodePair) : []));
  return form.success ? form.data : refuse(400, 'Invalid field');
}

/** A browser's page can't touch the real cookie headers, so each has a readable twin. */
export function openSession(context: Context, box: Box, right: Right): void {
  const cookie = `KUBO_ID=${box.openSession(right)}; Path=/`;
  context.header('Set-Cookie', cookie);
  context.header('X-Set-Cookie', cookie);
}

export function rightOfSession({ req }: Context, box: Box): Right | undefined {
  const id = /(?:^|; )KUBO_ID=([^;]+)/.exec(req.header('X-Cookie') ?? req.header('Cookie') ?? '')?.[1];
  return box.sessions.get(id ?? '');
}
