import { resolve } from 'node:path';

import { customersOf, nameOf } from './people/customers';
import { startOperator } from './server';

const port = Number(process.env.PORT ?? 8790);

void startOperator({ port, site: resolve('dist') }).then(({ address, operator }) => {
  // Under live reload another server stands before this one, and people open that.
  console.log(process.env.ADDRESS ?? address);
  console.log('\nSign in as:');
  for (const customer of customersOf(operator)) {
    const { login, password = '(none yet)', special } = customer;
    console.log(`  ${login.padEnd(22)} ${password}  ${nameOf(customer)}: ${special}`);
  }
});
