/*
 * Creates the package's kit from its name, process, scope and host-header setting.
 */
import { createPackageKit } from '@/packages/kit';

export const kit = createPackageKit({
  name: 'blocked-calls',
  process: 'blocked-calls',
  scope: 'TARN_CARE@0.0.107',
  ignoresHostHeaders: true,
});
