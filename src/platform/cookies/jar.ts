import { kept } from '../standIn/kept';

interface KeptCookie {
  name: string;
  value: string;
  path: string;
  /** In milliseconds; null for one that goes with the browser. */
  expires: number | null;
}

/**
 * What the web pages' cookies are. A browser lets a page set cookies for any path but read only its own, so
 * this remembers what was set, and takes over what the pages hold while they are shown.
 */
const jar = kept<{ cookies: KeptCookie[] }>('cookies', { cookies: [] });
const shown = new Set<Window>();

const isFresh = ({ expires }: KeptCookie) => expires === null || expires > Date.now();
const covers = (path: string, place: string) => path === '/' || `${place}/`.startsWith(`${path}/`);

function write({ name, value, path, expires }: KeptCookie) {
  if (!globalThis.document) return;
  const end = expires === null ? '' : `; expires=${new Date(expires).toUTCString()}`;
  document.cookie = `${name}=${value}; path=${path}${end}`;
}

export function put(cookie: KeptCookie): void {
  const isOther = ({ name, path }: KeptCookie) => name !== cookie.name || path !== cookie.path;
  jar.change({ cookies: [...jar.read().cookies.filter(isOther), cookie] });
  write(cookie);
}

/** What a page holds replaces what was known of its place. Its own cookies belong to its host's folder. */
function takeOver({ document, location }: Window) {
  const { cookies } = jar.read();
  const isVisible = ({ path }: KeptCookie) => covers(path, location.pathname);
  const folder = location.pathname.split('/').slice(0, 2).join('/');
  const held = document.cookie.split('; ').filter(Boolean);
  const visible = held.map((pair) => {
    const [name = '', ...value] = pair.split('=');
    const known = cookies.find((cookie) => cookie.name === name && isVisible(cookie));
    return { path: folder, expires: null, ...known, name, value: value.join('=') };
  });
  jar.change({ cookies: [...cookies.filter((cookie) => !isVisible(cookie)), ...visible] });
}

/** Follows the cookies of a page for as long as it is shown. */
export function followCookies(page: Window): void {
  shown.add(page);
  page.addEventListener('pagehide', () => {
    takeOver(page);
    shown.delete(page);
  });
}

export function cookiesAt(place: string): KeptCookie[] {
  shown.forEach(takeOver);
  return jar.read().cookies.filter((cookie) => isFresh(cookie) && covers(cookie.path, place));
}

export function emptyJar(): void {
  shown.forEach(takeOver);
  for (const cookie of jar.read().cookies) {
    // A page may have given its cookie to the whole address, or to its folder with or without the last stroke.
    for (const path of ['/', cookie.path, `${cookie.path}/`])
      write({ ...cookie, path, value: '', expires: 0 });
  }
  jar.change({ cookies: [] });
}
