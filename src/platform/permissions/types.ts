/**
 * `notifications`: notices may be shown outside the application. `tracking`: outside vendors may follow the person
 * from one application to another; iOS alone asks for it. `location`: the approximate place is enough, which the person
 * can allow alone.
 */
export type Permission =
  'calendar' | 'camera' | 'exactLocation' | 'location' | 'notifications' | 'phoneState' | 'tracking';

/** `denied` may still be asked for; only the system's settings change `blocked`. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

/** What the system lets the application do only if the person agrees. */
export interface Permissions {
  status(permission: Permission): Promise<PermissionStatus>;
  /** Lets the system ask the person, if it still would. */
  request(permission: Permission): Promise<PermissionStatus>;
}
