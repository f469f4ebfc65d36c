/** What the device allows for protection by biometry. */
export enum BiometryStatePerm {
  ACCEPTED,
  REFUSED,
  /** Nothing usable is enrolled, or the kind of biometry is unknown. */
  NOT_REGISTERED,
  /** No hardware, or none that the keychain can use. */
  UNAVAILABLE,
  /** Not granted yet; can still be asked for. */
  REQUESTABLE,
}

export enum biometryMode {
  FACEID = 'FaceID',
  NONE = '',
  TOUCHID = 'TouchID',
}

/** Names of the keychain's entries. Older versions wrote under them too, so they never change. */
export enum Service {
  /** The authentication name typed at sign-in. */
  AUTHENTNAME = 'valmorinSecretName',
  LOGIN = 'valmorinSecretLogin',
  /** The identifier `RME_ID` that the single sign-on returns. */
  RMEID = 'valmorinSecretRmeId',
  /** The person's name as it is shown. */
  USERNAME = 'valmorinSecretUsername',
  REFRESH_TOKEN = 'valmorinRefreshToken',
}

/** The kinds of contract that an account, or a shortcut, concerns. */
export enum ContractType {
  BOX = 'BOX',
  MOBILE = 'MOBILE',
  BOTH = 'BOTH',
}

/** Kinds of entries in the list of home shortcuts, which can be put in order. */
export enum DraggableList {
  SEPARATOR,
  ACTIVATE,
  INACTIVE,
}

/** How an action's link is opened. */
export enum OpenURL {
  NAVIGATE,
  WEBVIEW,
  /** By the system, outside the application. */
  OUTSIDE,
  /** By another application. */
  DEEPLINK,
}

/** The parameter that holds the months until the rating prompt may open again, by how it was left. */
export enum RatingModalFrequency {
  LIKE = 'like_rating_modal_recurrence_frequency',
  DISLIKE = 'dislike_rating_modal_recurrence_frequency',
  STOP_ASKING = 'stop_asking_rating_modal_recurrence_frequency',
  CLOSE = 'close_rating_modal_recurrence_frequency',
}

/**
 * The kind of a line. `FIXE` and `KUBO` cross: `FIXE` is the kind of a plain home box, while `KUBO` holds
 * what every fixed contract carries in its raw field `typeLigne`.
 */
export enum TypeLine {
  KUBO4G = 'Kubo4G',
  KUBO5G = 'Kubo5G',
  CLE4G = 'Cle4G',
  CLE5G = 'Cle5G',
  CLEGALET = 'cleGalet',
  CONVERGENT = 'Convergent',
  FIXE = 'Kubo',
  MOBILE = 'Mobile',
  MOBILE_DATA_FIXE = 'MobileDataFixe',
  NONE = 'none',
  KUBO = 'FIXE',
}

/**
 * What a contract's line can be. Whatever differs from kind to kind stands in a `Record<LineKind, …>`, so that the
 * compiler lists all that a new member of `TypeLine` lacks.
 */
export type LineKind = Exclude<TypeLine, TypeLine.CLEGALET | TypeLine.CONVERGENT | TypeLine.KUBO>;

export const IDOFFRE = {
  /** The additional offer that marks a mobile line as blocked. */
  MOBILEBLOQUED: '12782',
} as const;

export const Constants = {
  /** The offer of the 4G bonus key. */
  BONUS_4G_OFFER_BONUS: '6330',
  /** The sale families of the offers that keep a customer connected during a breakdown. */
  SALE_FAMILY_IDS: ['271', '250', '756', '757'],
} as const;

export enum OptionStatus {
  ACTIVE = 'ACTIVE',
  EN_COURS_RESILIATION = 'EN_COURS_RESILIATION',
  EN_COURS_SOUSCRIPTION = 'EN_COURS_SOUSCRIPTION',
}

/** The phases of a session. */
export enum stateAppFlow {
  /** After a sign-out. */
  INCOGNITO = 'INCOGNITO',
  /** At start, and after the session was reset. */
  INITIAL = 'INITIAL',
  REQUEST_USER_AUTH = 'REQUEST_USER_AUTH',
  REQUEST_USER_DATA = 'REQUEST_USER_DATA',
  USER_WITHOUT_DATA = 'USER_WITHOUT_DATA',
  USER_WITH_DATA = 'USER_WITH_DATA',
  USER_WITH_GLOBAL_DATA = 'USER_WITH_GLOBAL_DATA',
}

/** A contract's field `statut`. */
export enum ContractStatus {
  RESIGNED = 'RESILIE',
  ACTIVE = 'ACTIF',
  SUSPENDU = 'SUSPENDU',
}

export enum LoginType {
  /** A prospect. */
  BANALISED = 'BANALISE',
}

/** What a person's lines are as a whole. */
export enum TypeLines {
  /** Mobile lines and boxes. */
  CONVERGENT = 'convergent',
  /** Home boxes only. */
  FAI = 'fai',
  MOBILE = 'mobile',
  /** A single 4G or 5G box. */
  XGBOX = 'xgbox',
}

/** What a simulation of prices says about the customer's move: which kind of line it is for, and its path. */
export enum MIGRATION_STATUS {
  ACTIVATE = 'ACTIVATION',
  /** For a customer who has a box. */
  FNB = 'FNB',
  /** For a customer who has none yet. */
  FAI = 'FAI',
}
