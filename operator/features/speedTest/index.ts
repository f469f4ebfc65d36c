import { randomBytes } from 'node:crypto';

import { Hono } from 'hono';

import type { Feature } from '../Feature';

const largestDownload = 16 * 1024 ** 2;

const backend = () =>
  new Hono()
    .get('/download', (context) => {
      const bytes = Number(context.req.query('bytes'));
      if (!Number.isInteger(bytes) || bytes < 0 || bytes > largestDownload) {
        return context.json({ message: 'Taille refusée' }, 400);
      }
      // Random, so that nothing on the way can compress it.
      const headers = { 'Content-Type': 'application/octet-stream', 'Cache-Control': 'no-store' };
      return context.body(new Uint8Array(randomBytes(bytes)), 200, headers);
    })
    .post('/upload', async (context) =>
      context.json({ bytes: (await context.req.arrayBuffer()).byteLength }),
    );

/** The server that the network test measures against. */
export const speedTest: Feature = { backends: { 'speed.valmorin.example': [backend] } };
