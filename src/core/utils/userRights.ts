import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';

const rights = new Map<Maybe<string>, UserRight>([
  ['1', UserRight.HOLDER],
  ['2', UserRight.DELEGATED],
  ['3', UserRight.RESTRICTED],
]);

/** The right that a back end's code `profilDroits` stands for. */
export const getUserRight = (profilDroits: Maybe<string>): UserRight =>
  rights.get(profilDroits) ?? UserRight.OTHER;
