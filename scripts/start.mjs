/** `npm start`: the application in a browser, against the local operator. */
import { build } from './lib/build.mjs';
import { install } from './lib/install.mjs';
import { freePort } from './lib/ports.mjs';
import { giveUp, program, start } from './lib/run.mjs';

await install();
const { passed, output } = await build();
if (!passed) giveUp(output);
const port = await freePort(Number(process.env.PORT ?? 8790));
start([...program('tsx'), 'operator/main.ts'], { env: { PORT: port }, stdio: 'inherit' });
