export interface Cookie {
  name: string;
  value: string;
  path?: string;
  /** Without it the cookie is for the address's own host alone. */
  domain?: string;
  /** A moment in ISO form; its offset may follow the letters GMT. Without it the cookie goes with the process. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

/**
 * The cookies of the application's web pages; the system's browser has its own. Calls take effect in the
 * order in which they are made: whoever replaces all cookies calls `clear` and each `set` without waiting in
 * between, and of two such callers the later one's cookies remain.
 */
export interface Cookies {
  set(address: string, cookie: Cookie): Promise<void>;
  /** The values that a page at this address would send, by name. */
  read(address: string): Promise<Record<string, string>>;
  clear(): Promise<void>;
}
