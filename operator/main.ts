import { resolve } from 'node:path';

import { startOperator } from './server';

const port = Number(process.env.PORT ?? 8790);
const { address } = await startOperator({ port, site: resolve('dist') });
console.log(address);
