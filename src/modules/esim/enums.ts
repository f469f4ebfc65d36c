/** Kinds of SIM cards: a record's `support`. */
export enum esimType {
  DIGITAL_ESIM = 'ESIM_DIGITALE',
  SIM_PHYSIQUE = 'SIM_PHYSIQUE',
  /** Sold as a card that carries the activation data. */
  VOUCHER_ESIM = 'ESIM_VOUCHER_PHYSIQUE',
}

/** The states of a profile that decide whether it can be installed. */
export enum esimStatusPublished {
  ACTIF = 'ACTIF',
  DELETED = 'SUPPRIME',
  PUBLISHED = 'PUBLIE',
}

/** Every state of a profile: a record's `etatPlateforme`. */
export enum platformState {
  ACTIF = 'ACTIF',
  INACTIF = 'INACTIF',
  INSTALLATION_EN_ERREUR = 'INSTALLATION_EN_ERREUR',
  INSTALLE = 'INSTALLE',
  PUBLIE = 'PUBLIE',
  SUPPRIME = 'SUPPRIME',
  TELECHARGE = 'TELECHARGE',
  TELECHARGEMENT_EN_ERREUR = 'TELECHARGEMENT_EN_ERREUR',
}

/** What the customer is told of a profile's state. */
export enum eSimStatus {
  ACTIVE = 'Active',
  DOWNLOAD = 'En cours de téléchargement',
  ERROR = 'Erreur de téléchargement',
  INACTIVE = 'Inactive',
  READY_TO_DOWNLOAD = 'A télécharger',
}

/** The steps of an installation. */
export enum eSimScreen {
  ESIM_INSTALL_MODE = 'InstallMode',
  ESIM_DOWNLOADING = 'EsimDownloading',
  ESIM_SUCCESS = 'DownloadedSuccess',
  ESIM_ERROR = 'DownloadedError',
  ESIM_QRCODE = 'EsimQRCode',
}

/** Where a profile can go: on this phone, or on another one that scans a QR code. */
export enum eSimChoice {
  ONE_CLICK = '1',
  QR_CODE = '2',
}

/** The choice that is held, if one is. */
export const installMode = {
  NONE: '',
  ONE_CLICK: eSimChoice.ONE_CLICK,
  QR_CODE: eSimChoice.QR_CODE,
} as const;

/** The kinds of SIM cards that have a profile. */
export const eSimList = {
  ESIM_DIGITALE: esimType.DIGITAL_ESIM,
  ESIM_VOUCHER_PHYSIQUE: esimType.VOUCHER_ESIM,
} as const;
