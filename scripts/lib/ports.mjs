import { createServer } from 'node:net';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** The wished port, or the next one that nobody uses. */
export async function freePort(wished) {
  let port = wished;
  while (!(await isFree(port))) port += 1;
  return port;
}
