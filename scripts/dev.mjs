/** `npm run dev`: as `npm start`, but every saved change shows at once. */
import { createServer, request } from 'node:http';
import { setTimeout } from 'node:timers/promises';

import { install } from './lib/install.mjs';
import { freePort } from './lib/ports.mjs';
import { program, start } from './lib/run.mjs';

/** The back ends' paths; all others are the application's, which Expo's development server builds. */
const isBackEnd = (path) => /^\/(@|_operator)/.test(path);

await install();
const port = await freePort(Number(process.env.PORT ?? 8790));
const operatorPort = await freePort(port + 1);
const sitePort = await freePort(operatorPort + 1);

const forward = (incoming) =>
  request({
    port: isBackEnd(incoming.url) ? operatorPort : sitePort,
    method: incoming.method,
    path: incoming.url,
    headers: incoming.headers,
  });

const server = createServer((incoming, response) => {
  const outgoing = forward(incoming).on('response', (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  outgoing.on('error', () => response.writeHead(502).end('Not ready yet: reload in a moment.'));
  incoming.pipe(outgoing);
});

// The page hears of changes through a web socket.
server.on('upgrade', (incoming, socket) => {
  const outgoing = forward(incoming).on('upgrade', (answer, peer) => {
    const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}\r\n`);
    socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
    peer.pipe(socket).pipe(peer);
    peer.on('error', () => socket.destroy());
  });
  outgoing.on('error', () => socket.destroy()).end();
  socket.on('error', () => outgoing.destroy());
});

server.listen(port);

const expo = start([...program('expo'), 'start', '--localhost', '--port', String(sitePort)], {
  env: { CI: '' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
// It tells people its own port, where there are no back ends.
expo.stdout.on('data', (text) => process.stdout.write(String(text).replaceAll(`:${sitePort}`, `:${port}`)));
while (!(await fetch(`http://localhost:${sitePort}/status`).catch(() => undefined))) await setTimeout(200);

start([...program('tsx'), 'watch', 'operator/main.ts'], {
  env: { PORT: operatorPort, ADDRESS: `http://localhost:${port}` },
  stdio: ['ignore', 'inherit', 'inherit'],
});
