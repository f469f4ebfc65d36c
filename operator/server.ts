/*
 * Runs the operator as an HTTP server on the local machine. `startOperator` creates the state, the
 * application's routes and the catch-all for the built site, then waits until the server listens.
 * The caller gets the address, the `Operator` itself and a way to stop.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize, sep } from 'node:path';
import { Readable } from 'node:stream';

import { serve } from '@hono/node-server';
import type { Hono } from 'hono';

import { createApp } from './app';
import { Operator } from './operator';

export interface RunningOperator {
  port: number;
  address: string;
  operator: Operator;
  close(): Promise<void>;
}

/**
 * Looked up by extension, dot included; others are sent as plain bytes. Browsers compile
 * WebAssembly while it loads only if it comes as 'application/wasm'.
 */
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** Serves the built application; a path without a file is one of its screens. */
function serveSite(app: Hono, site: string): void {
  app.get('*', (context) => {
    const asked = join(site, normalize(decodeURIComponent(context.req.path)));
    const file =
      asked.startsWith(site + sep) && existsSync(asked) && statSync(asked).isFile()
        ? asked
        : join(site, 'index.html');
    // Reached when even index.html is absent.
    if (!existsSync(file)) return context.text('The application is not built yet: npm start builds it.', 503);
    const isNamedByContent =
      context.req.path.startsWith('/_expo/') || context.req.path.startsWith('/assets/');
    return new Response(Readable.toWeb(createReadStream(file)) as ReadableStream, {
      headers: {
        'Content-Type': types[extname(file)] ?? 'application/octet-stream',
        'Cache-Control': isNamedByContent ? 'public, max-age=31536000, immutable' : 'no-cache',
      },
    });
  });
}

/** Starts the local operator: every back end and the built application on one port. */
export async function startOperator({
  port,
  site,
}: {
  port: number;
  /**
   * Must be normalised and without a separator at its end, since `join` returns such paths and
   * they are compared with `site + sep`.
   */
  site: string;
}): Promise<RunningOperator> {
  const operator = new Operator();
  const app = createApp(operator);
  // Has to come after `createApp`: Hono tries routes in the order they were added, and '*' would
  // answer every GET first.
  serveSite(app, site);
  const server = await new Promise<ReturnType<typeof serve>>((resolve, reject) => {
    const starting = serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => resolve(starting));
    // A port already in use is reported here, and makes `startOperator` reject.
    starting.on('error', reject);
  });
  // Port 0 lets the system choose a free one, so the real number is read back.
  const actual = (server.address() as AddressInfo).port;
  return {
    port: actual,
    address: `http://localhost:${actual}`,
    operator,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        // `close` waits for open connections, and a browser's idle ones could hold it up; this
        // ends them.
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
