import type { StatusState } from './status';

const states = new Map<string | undefined, StatusState>([
  ['success', 'SUCCESS'],
  ['warning', 'WARNING'],
  ['danger', 'ERROR'],
  ['error', 'ERROR'],
]);

/** What a field's status says: nothing when it is "default" or absent. */
export const fieldStatus = (status?: string) => states.get(status);
