/** Makes requests fail, as they do without a network, for as long as `isOffline` says so. */
export function cutRequests(isOffline: () => boolean): void {
  const { fetch, XMLHttpRequest } = globalThis;

  globalThis.fetch = (...request) =>
    isOffline() ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);

  if (!XMLHttpRequest) return;
  globalThis.XMLHttpRequest = class extends XMLHttpRequest {
    override send(body?: Document | XMLHttpRequestBodyInit | null) {
      if (!isOffline()) return super.send(body);
      setTimeout(() => {
        for (const event of ['error', 'loadend']) this.dispatchEvent(new ProgressEvent(event));
      });
    }
  };
}
