/** Whether a route leads to a page by parameters of the web view, rather than by an address. */
export const isUseWebviewParams = <Params extends object>(url: string | Params): url is Params =>
  typeof url === 'object';
