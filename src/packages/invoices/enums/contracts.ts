/** The kind of a contract's line. */
export enum LineType {
  FIXE = 'FIXE',
  MOBILE = 'MOBILE',
}

/** Whether a contract still runs. */
export enum Status {
  CANCELLED = 'RESILIE',
  ACTIVE = 'ACTIF',
}

/** What a line is called whose plan has no name of its own. */
export enum Labels {
  FAI = 'fai',
}
