const awaited = new Set<string>();

/** Keeps links that begin so from the application, since a session in the browser waits for them. */
export function awaitRedirect(beginning: string): () => void {
  awaited.add(beginning);
  return () => void awaited.delete(beginning);
}

export const isAwaited = (url: string) => [...awaited].some((beginning) => url.startsWith(beginning));
