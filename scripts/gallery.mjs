/** `npm run gallery`: every component of the design system in every state, for developers. */
import { galleryInstead } from './lib/gallery.mjs';
import { install } from './lib/install.mjs';
import { freePort } from './lib/ports.mjs';
import { program, start } from './lib/run.mjs';

await install();
const port = await freePort(Number(process.env.PORT ?? 8890));
start([...program('expo'), 'start', '--localhost', '--port', String(port)], {
  env: { CI: '', ...galleryInstead },
  stdio: 'inherit',
});
console.log(`The gallery opens at http://localhost:${port}`);
