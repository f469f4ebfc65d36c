/*
 * Creates the package's kit from its name, process and scope.
 */
import { createPackageKit } from '@/packages/kit';

export const kit = createPackageKit({
  name: 'order-tracking',
  process: 'order-tracking',
  scope: 'TARN_CARE@0.0.112',
});
