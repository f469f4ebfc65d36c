/*
 * Creates the kit through which the package resolves its links.
 */
import { createPackageKit } from '@/packages/kit';

export const kit = createPackageKit({
  name: 'mobile-migration',
  process: 'mobile-migration',
  scope: 'TARN_CARE@0.0.107',
});
