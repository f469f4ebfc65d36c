/*
 * Creates the package's kit, through which documents.ts builds its resolvers.
 */
import { createPackageKit } from '@/packages/kit';

export const kit = createPackageKit({
  name: 'equipment-restitution',
  process: 'restitution-equipements',
  scope: 'TARN_CARE@0.0.118',
});
