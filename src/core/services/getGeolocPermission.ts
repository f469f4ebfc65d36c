import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

/** What the system says of each permission to know where the phone is. */
export const getGeolocPermission = async (): Promise<PermissionStatus[]> => [
  await permissions.status('location'),
];
