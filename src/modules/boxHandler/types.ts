/** The box writes some numbers as texts. */
export type Numeric = number | string;

/** A device that the box knows. */
export interface Host {
  id: number;
  /** Begins with "Wifi" or "Ethernet". */
  link?: string;
  /** 1 while it is connected. */
  active?: number;
  ipaddress?: string;
  macaddress?: string;
  hostname?: string;
  devicetype?: string;
  detected_devicetype?: string;
  /** Seconds since it was last seen; 0 while it is connected. */
  lastseen?: Numeric;
  /** `wexindex` is the `id` of the repeater that it is attached to. */
  wireless?: { rssi0?: Numeric; band?: Numeric; wexindex?: number };
  ethernet?: { port?: number; physicalport?: number; logicalport?: number; speed?: Numeric };
  /** `status` is "Forbidden" while a pause cuts its access. */
  parentalcontrol?: { enable?: number; status?: string };
}

export interface Repeater {
  index?: number;
  macaddress?: string;
}

/** A device behind an extender of a Zolv box: `id` is the extender's, `mac` the device's. */
export interface Extender {
  id?: number;
  extender_path?: string;
  mac?: string;
}

/** One pause on one weekday, whose name is English. */
export interface Rule {
  start: { day: string; hour: number };
  end: { hour: number };
}

/** A Wi-Fi network as the box reports it; `id` is its name. */
export interface WifiNetwork {
  id?: string;
  security?: { passphrase?: string; protocol?: string };
}

export enum boxTypes {
  zolv = 'zolv',
  corandel = 'corandel',
  other = 'other',
}

export enum parentalControlStatus {
  DISABLE = 0,
  ENABLE = 1,
}

/** How the customer last signed in to the box, as page tags name it. */
export enum boxConnectionMethod {
  ADMIN_PASSWORD = 'mot_de_passe_admin',
  IHM_WAN = 'ihm_wan',
  OAUTH2 = 'oauth2',
}

export enum boxFeaturesCta {
  HANDLE_BOX = 'handleBox',
  SHARE_WIFI = 'shareWifi',
  MAILS = 'mails',
  OPEN_QTV = 'openQtv',
}
