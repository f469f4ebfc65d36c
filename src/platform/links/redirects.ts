const awaited = new Set<string>();
let lastTaken: string | null = null;

/**
 * Keeps links that begin so from the application, since a session in the browser waits for them. What ends that is told
 * which link it got: screens that Android opened by it would find it later.
 */
export function awaitRedirect(beginning: string): (link: string | null) => void {
  awaited.add(beginning);
  return (link) => {
    awaited.delete(beginning);
    lastTaken = link ?? lastTaken;
  };
}

export const isTaken = (url: string) =>
  url === lastTaken || [...awaited].some((beginning) => url.startsWith(beginning));
