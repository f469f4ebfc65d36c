export interface Cookie {
  name: string;
  value: string;
  path: string;
}

/** Every back end of the local operator stands on one host, so a cookie's path alone says who gets it. */
export class CookieJar {
  private cookies: Cookie[] = [];

  set(cookie: Cookie, isExpired: boolean): void {
    this.cookies = this.cookies.filter(({ name, path }) => name !== cookie.name || path !== cookie.path);
    if (!isExpired) this.cookies.push(cookie);
  }

  /** Takes a `Set-Cookie` header. */
  receive(header: string): void {
    const [, name = '', value = ''] = /^([^=]*)=([^;]*)/.exec(header) ?? [];
    const attribute = (key: string) => new RegExp(`; *${key}=([^;]*)`, 'i').exec(header)?.[1];
    const isExpired = Number(attribute('max-age')) <= 0 || Date.parse(attribute('expires') ?? '') <= Date.now();
    this.set({ name, value, path: attribute('path') ?? '/' }, isExpired);
  }

  for(url: string): Cookie[] {
    return this.cookies.filter(({ path }) => new URL(url).pathname.startsWith(path));
  }

  clear(): void {
    this.cookies = [];
  }
}
