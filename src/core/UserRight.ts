/**
 * What the signed-in person may do on a line. The values are no codes of the back ends, whose "2" means
 * delegated and "3" restricted: `getUserRight` reads those.
 */
export enum UserRight {
  HOLDER = '1',
  RESTRICTED = '2',
  DELEGATED = '3',
  OTHER = 'Autre',
}

/** The same rights for offers with family benefits. The texts are shown beside a line. */
export enum UserRightSolvanta {
  HOLDER = 'Titulaire',
  DELEGATED = 'Délégué',
  RESTRICTED = 'Restreint',
}
