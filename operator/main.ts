import { resolve } from 'node:path';

import { startOperator } from './server';

const port = Number(process.env.PORT ?? 8790);

void startOperator({ port, site: resolve('dist') }).then(({ address }) => {
  // Under live reload another server stands before this one, and people open that.
  console.log(process.env.ADDRESS ?? address);
});
